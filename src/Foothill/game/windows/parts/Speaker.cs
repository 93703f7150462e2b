using static form.GameForm;

namespace form;

/// <summary>Talks in which somebody other than the vice-principal speaks.</summary>
internal static class Speaker
{
    private const int Width = 14, Lines = 4;

    /// <summary>Under the name of the class and the student's own.</summary>
    public static void Student(int person, string text, int returnWindow) =>
        Say($"{JClass(HumanClass[person])} {ZyuminName[HumanZyumin[person]]}", HumanFace[person], HumanBody(person), text,
            returnWindow);

    /// <summary>In the resident's own clothes and under the bare name, as teachers do.</summary>
    public static void Resident(int resident, string text, int returnWindow) =>
        Say(ZyuminName[resident], ZyuminFace[resident], ZyuminBody[resident], text, returnWindow);

    private static void Say(string name, int face, int body, string text, int returnWindow) =>
        AddKaiwa(text, returnWindow, 1, Width, Lines, name, face, body);
}
