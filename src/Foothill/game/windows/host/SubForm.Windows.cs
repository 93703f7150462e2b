using static form.GameForm;

namespace form;

/// <content>The steps of a frame, handed to the menu bar and to the open window.</content>
public partial class SubForm
{
    /// <summary>The windows up to this one take their input in the first step, the others in the second.</summary>
    private const int LastOfFirstStep = WindowId.Event;

    private void Update1()
    {
        // The campus shows through these, and the map moves it.
        if (ModeMenu == 1 || ModeForm is WindowId.Build or WindowId.Map)
            formMan_.DrawAllForms();

        if (ModeForm == WindowId.None)
        {
            if (ModeMenu == 1)
                MenuBar.Update();
        }
        else if (WindowTable.Current is not { HandlesBack: true } && canvas_.CheckKeyPulse(Canvas.KEY_SOFT2))
        {
            ModeForm = WindowId.None;
            ModeMenu = 0;
        }
        else if (ModeForm <= LastOfFirstStep)
        {
            WindowTable.Current?.Update(this);
        }
    }

    private void Update2()
    {
        if (ModeForm > LastOfFirstStep)
            WindowTable.Current?.Update(this);
    }

    /// <summary>One step of what moves in the windows.</summary>
    private void MainProcess()
    {
        KeyAnimeT = (KeyAnimeT + 1) % 100000;
        FormTime++;
        WindowTable.Current?.Animate(this);
    }

    private void DrawWindows(Graphics g)
    {
        TSubMenuX = TSubMenuY = 0;
        if (ModeMenu == 1)
            MenuBar.Draw(this, g);

        errorFunc_ = 10800;
        DrawIfOpen(g, WindowId.Build, WindowId.Help);
        _draw1_1(g);
        _draw1_2(g);
        _draw1_3(g);
        _draw2(g);
        _draw2_1(g);
        _draw2_2(g);
        _draw2_3(g);
        _draw3(g);
    }

    private void _draw1_1(Graphics g) => DrawIfOpen(g, WindowId.ListsMenu, WindowId.Person);

    private void _draw1_2(Graphics g) => DrawIfOpen(g, WindowId.Facility, WindowId.List);

    private void _draw1_3(Graphics g) => DrawIfOpen(g, WindowId.SchoolInfo, WindowId.ManageMenu);

    private void _draw2(Graphics g) => DrawIfOpen(g, WindowId.TestResults, WindowId.ApplicantChange);

    private void _draw2_1(Graphics g) => DrawIfOpen(g, WindowId.StrayDog, WindowId.NewSchool);

    private void _draw2_2(Graphics g) => DrawIfOpen(g, WindowId.Scene, WindowId.SpotDictionary);

    private void _draw2_3(Graphics g) => DrawIfOpen(g, WindowId.Classroom, WindowId.TeacherPoints);

    /// <summary>New windows have their numbers here too.</summary>
    private void _draw3(Graphics g) => DrawIfOpen(g, WindowId.TeacherPoints + 1, WindowId.Debug);

    private void DrawIfOpen(Graphics g, int first, int last)
    {
        if (ModeForm >= first && ModeForm <= last)
            WindowTable.Current?.Draw(this, g);
    }
}
