/*
 * Measures how long the running game takes for a frame on a crowded campus. Run opens a host
 * without a window, OpenSchool brings the game from the title to a new school, BuildUp fills it,
 * and TimeFrames then times three kinds of frame, each made by Step. All of them work on the
 * static fields of GameForm, so the order counts: what one stage sets, such as the building
 * cursor, stays for those after it.
 */
using System.Diagnostics;
using System.IO;
using Engine;
using form;
using java.util;
using main;
using static form.GameForm;

namespace Bench.Drawing;

/// <summary>The real game on a campus that is built up to its last object. A frame is timed from its start until its drawing is
/// handed to the card. A software renderer does its work within that time; GALLIUM_NOOP=1 leaves it out.</summary>
internal static class CampusScreen
{
    private const int Frames = 300, People = 31;

    private static readonly int[] Rooms =
    [
        FacilityId.MusicRoom, FacilityId.ScienceRoom, FacilityId.Cafeteria, FacilityId.Gym, FacilityId.ArtRoom, FacilityId.Pool,
    ];

    [Measurement("screen", "[ZOOM [PICTURE.png]]: frames of the running game on a full campus, and its ground made anew")]
    private static void Run(string[] words)
    {
        Host.Clock = new HandClock();
        Host.Open(new HostOptions("bench") { Width = 720, Height = 986, Offscreen = true, Silent = true });
        GameForm game = OpenSchool();
        BuildUp();
        game.SetScale(words.Length > 0 ? int.Parse(words[0]) : 60);

        // The clock is held, so that no window opens; the people walk all the same.
        PanelMode = 1;
        // These frames are not timed; they let the school settle before the picture and the first
        // measurement.
        for (int frame = 0; frame < Frames; frame++)
            Step();
        if (words.Length > 1)
            File.WriteAllBytes(words[1], Host.Screenshot());
        Console.WriteLine($"{ObjecMax} objects, {HumanMax} people, zoom {scale_} %");
        TimeFrames("frame", () => { });
        // Clearing the flag before each frame has the ground drawn again every time, where the
        // plain measurement can reuse it.
        TimeFrames("frame with new ground", () => MapDrawFlag = 0);
        (PointerMode, PointerIndex) = (CursorMode.Building, FacilityId.Footpath);
        (KentikuStep, KentikuX, KentikuY) = (1, PointX - 4, PointY);
        // The path runs from four cells left of the pointer to the pointer itself. This comes last
        // because the cursor is not put back.
        TimeFrames("frame while laying a path", () => { });
        Host.Close();
    }

    private static GameForm OpenSchool()
    {
        Host.Add(new Main());
        while (FormManager.GetInstance().GetDownForm() is not TitleForm title || !title.IsAlive())
            Host.Frame();

        var data = AppData.GetInstance();
        // A fixed seed gives each run the same random numbers, so that results can be compared.
        Rnd = new JRandom(1);
        data.NewGame("");
        StartNewSchool();
        PanelMode = 1;
        FormManager.GetInstance().ChangeCurrentForm(data.frmGame_, false);
        // The change of form takes effect only as frames run, so frames are run until the game is
        // on top and alive.
        while (FormManager.GetInstance().GetTopForm() is not GameForm game || !game.IsAlive())
            Host.Frame();
        Host.Frame();
        return data.frmGame_;
    }

    /// <summary>Enrols a whole school and fills the free ground with rooms, from the middle of the view on.</summary>
    private static void BuildUp()
    {
        // Stops at 31 people or at the end of the residents, whichever comes first, and takes only
        // students.
        for (int resident = 0; resident < ZyuminMax && HumanMax < People; resident++)
        {
            if (ZyuminSyurui[resident] == PersonKind.Student)
                AddHuman(ZyuminPoint[resident], PersonKind.Student, -1, 1);
        }

        Array.Fill(KentikuBillMax, (sbyte)-1);
        // Goes through the map row by row, changing the kind of room from cell to cell. The
        // pointer fields must be set first, because CheckBuild takes no arguments and judges the
        // place by them.
        for (int cell = 0; cell < MapMaxX * MapMaxY; cell++)
        {
            (PointX, PointY, PointerIndex) = (cell % MapMaxX, cell / MapMaxX, Rooms[cell % Rooms.Length]);
            if (Cells.IsPlayable(PointX, PointY) && CheckBuild() == 0)
                SimKentiku(PointerIndex, PointX, PointY, 0, 1);
        }

        Construction.Step();
        Array.Clear(MessageTime);
    }

    /// <summary>Everybody paces up and down in view, and every fourth has something to say or to show.</summary>
    private static void Step()
    {
        for (int person = 0; person < HumanMax; person++)
        {
            // The distance swings between 60 and 0 and back over 120 ticks, 13 ticks apart from
            // person to person: at tick 0 person 0 has 60 and person 1 has 47.
            int figure = HumanObjec[person], way = Math.Abs((KeyAnimeT + 13 * person) % 120 - 60);
            ObjecVisible[figure] = 1;
            ObjecX[figure] = (short)(CameraX + (person * 37 + 2 * way) % (GameWidth - 16));
            ObjecY[figure] = (short)(CameraY + 50 + (person * 53 + way) % (GameHeight - 80));
            // Picks one of three poses, a new one every four units: 60 / 4 % 3 is 0, 47 / 4 % 3 is
            // 2.
            HumanAnime[person] = (sbyte)(Pose.StandEast + way / 4 % 3);
            if (person % 4 != 0)
                continue;
            int line = person % 8 == 0 ? BalloonLine.Phrase : BalloonLine.Money;
            // Set anew at each step, so that the balloon does not run out during the measurement.
            // Persons 0 and 8 get a phrase, 4 and 12 money.
            ObjecFukidasiTime[figure][line] = 5;
            ObjecFukidasiIndex[figure][line] = (short)(Phrase.NoRoad + person);
            ObjecFukidasiPlus[figure][line] = 1200;
        }

        Host.Frame();
    }

    private static void TimeFrames(string name, Action before)
    {
        double[] times = new double[Frames];
        long started = 0, bytes = 0;
        int frame = 0;
        // Runs inside Host.Frame when the drawing is done, and finds its slot through the captured
        // loop variable; frame must therefore stay declared outside the loop.
        Action stop = () => times[frame] = Stopwatch.GetElapsedTime(started).TotalMilliseconds;
        Host.FrameDrawn += stop;
        // The first round warms up the code; the second overwrites its times and starts the byte
        // count afresh.
        for (int round = 0; round < 2; round++)
        {
            bytes = GC.GetAllocatedBytesForCurrentThread();
            for (frame = 0; frame < Frames; frame++)
            {
                before();
                started = Stopwatch.GetTimestamp();
                Step();
            }
        }

        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        Host.FrameDrawn -= stop;
        Array.Sort(times);
        // With 300 sorted times these are entries 150 and 285.
        double median = times[Frames / 2], slow = times[Frames * 95 / 100];
        Console.WriteLine($"{name,-28}{median:0.00} ms, 95 % within {slow:0.00} ms, {bytes / Frames} bytes");
    }
}
