using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>Talks in which somebody other than the deputy head speaks.</summary>
internal static class Speaker
{
    /// <summary>Under the name of the class and the student's own.</summary>
    public static void Student(int person, string text, int returnWindow) =>
        Speech.By($"{JClass(HumanClass[person])} {LT(ZyuminName[HumanZyumin[person]])}", HumanFace[person], HumanBody(person), text,
            returnWindow);

    /// <summary>In the resident's own clothes and under the bare name, as teachers do.</summary>
    public static void Resident(int resident, string text, int returnWindow) =>
        Speech.By(ZyuminName[resident], ZyuminFace[resident], ZyuminBody[resident], text, returnWindow);
}
