namespace form;

/// <summary>The running game as a stream of bytes.</summary>
public partial class GameForm
{
    /// <summary>Writes the school; it changes nothing.</summary>
    public static void Serialize(OutputStream stream)
    {
        GameStream.Walk(new StateWalk(stream), SaveFormat.Newest);
        Print("ゲームのセーブデータの準備完了");
    }

    /// <summary>Writes the school for a save. Its camera is that of a new school's first view, so that a window of any size
    /// opens on the same middle.</summary>
    public void SerializeWithView(OutputStream stream)
    {
        (int x, int y) = (CameraX, CameraY);
        if (fittedView_ != default)
            (CameraX, CameraY) = (x + GameWidth / 2 - HalfView, y + GameHeight / 2 - HalfView);
        try
        {
            Serialize(stream);
        }
        finally
        {
            (CameraX, CameraY) = (x, y);
        }
    }

    /// <summary>Reads a school as this program writes it.</summary>
    public static void Deserialize(InputStream stream) => Deserialize(stream, SaveFormat.NewestVersion);

    /// <summary>Reads a school, saved as that version, into a cleared game with fresh tables. A stream that is cut off, or whose
    /// counts don't fit the tables, throws and leaves the school half read: the caller clears it.</summary>
    public static void Deserialize(InputStream stream, int version)
    {
        GameStream.Walk(new StateWalk(stream), SaveFormat.Of(version));
        Print("ゲームのセーブデータの読み込み完了");
    }

    /// <summary>Makes anew what the stream of a school just read does not carry. A school that points beyond its tables
    /// throws, like a damaged stream.</summary>
    public static void ResumeSchool()
    {
        SchoolAudit.Check();
        SendVisitorsAway();
        RecallCareerExam();
        RenameFacilities();
        SeadonChange();
        CheckSchool();
        ObjecRefresh = 1;
        // The search for what was built or demolished last waits for the clock, which stands while a tool is in hand.
        SenmonMode = 1;
        SoundBGM = SoundMainBGM();

        // Nothing says any more which student the dog came for.
        static void SendVisitorsAway()
        {
            for (int person = 0; person < HumanMax; person++)
            {
                if (People.IsVisitor(person))
                    DelHuman(person);
            }

            EventMode.AsSpan().Replace(EventKind.StrayDog, EventKind.None);
            EventMax = Math.Min(EventMax, EventMode.Length - EventMode.AsSpan().Count(EventKind.None));
        }

        // The player may have chosen another language since.
        static void RenameFacilities()
        {
            for (int slot = 0; slot < BillMax; slot++)
            {
                if (BillEnabled[slot] > 0)
                    BillName[slot] = BillName_(slot);
            }
        }

        // The graduation, a week after the exam, goes by the share that passed.
        static void RecallCareerExam()
        {
            int examined = 0, passed = 0;
            for (int person = 0; person < HumanMax; person++)
            {
                if (!People.IsStudent(person) || HumanGokakuDream[person] == CareerOutcome.Open)
                    continue;
                examined++;
                if (HumanGokakuDream[person] == CareerOutcome.Passed)
                    passed++;
            }

            SchoolZenkaiGokakuPer = examined == 0 ? 0 : passed * 100 / examined;
        }
    }
}
