/*
 * Carries out one task of the form on a worker thread: finding schools, fetching the ranking or
 * downloading a school to visit. StartTask sets the task and the running state before the thread
 * enters Run, which logs in if needed, sends the player's own school if a picture waits, and then
 * does the task. Results go into userList_, rankList_ or download_, and the state is written after
 * them. Update on the main thread sees the state change and lets EndTask act on it. Work on the
 * live save and on pictures is passed to the main thread.
 */
using System.Linq;
using main;
using system;

namespace form;

/// <content>The worker. A player's school is row 0 of theirs in the shared table; what is read from others may hold anything.
/// </content>
public partial class MatchForm
{
    private const string YearColumn = "v0", VisitorsColumn = "v1", SchoolNameColumn = "s0", PlayerColumn = "t_user.name";

    /// <summary>Year, month, week and funds.</summary>
    private const string SummaryColumn = "s1";

    /// <summary>
    /// Pictures and saves are asked for only where they are used: the picture for the drawn
    /// schools, the save for the one visited.
    /// </summary>
    private const string PictureColumn = "d0", SaveColumn = "d1", CountryColumn = "country";
    /// <summary>
    /// A player in year 12 is offered schools from year 7 to 17.
    /// </summary>
    private const int YearsApart = 5;

    /// <summary>So many schools up to the player's year, and so many above it.</summary>
    private const string SearchCount = "50,50";

    private const int SearchBothWays = 2;

    /// <summary>The save that was fetched; it may hold anything.</summary>
    private byte[]? download_;

    private static MorivService Service => MorivService.GetInstance();

    /// <summary>
    /// Shared by search and ranking. DescribeOwnSchool sets is_alive to 1, without which an offered
    /// school would not match.
    /// </summary>
    private static string LivingSchools => $"pid={Config.PID}, ban=0, is_alive=1";

    public void Run()
    {
        try
        {
            if (!Service.IsLogin())
                Service.ConnectLogin(true, false);
            // Cleared only after the request has returned, so a failed offer ends this task but is
            // tried again with the next one.
            if (upload_ is { } picture)
            {
                Service.ConnectGameData(MainThread.Ask(() => DescribeOwnSchool(picture)));
                upload_ = null;
            }

            if (threadType_ == THTYPE_MATCHING)
                FindSchools();
            else if (threadType_ == THTYPE_RANKING)
                FetchRanking();
            else
                FetchSchool(dlUser_!);
            // Must stay the last write: the field is volatile, so a main thread that sees success
            // also sees the results stored before it.
            threadState_ = THSTATE_SUCCESS;
        }
        catch (Exception error)
        {
            // Any failure ends here, or the state would stay at running and the form would take no
            // more input. The text is set before the state because EndTask shows it as soon as the
            // state changes.
            Log.Info(error);
            error_ = Http.PopErrorText();
            threadState_ = THSTATE_FAILURE;
        }
    }

    /// <summary>
    /// Needs a loaded save. Year, name and funds come from the record in memory, the save itself
    /// from the stored record of the current slot.
    /// </summary>
    private GameDataRecord DescribeOwnSchool(byte[] picture)
    {
        Property game = apdat_.save_!;
        int[] numbers = game.ints;
        var row = new GameDataRecord(0, true);
        row.Add(YearColumn, numbers[AppData.SAVEI_YEAR]);
        row.Add(SchoolNameColumn, game.strs[AppData.SAVES_NAME]);
        // ReadSchool takes the four values apart in this same order: "3,4,2,50000" is year 3,
        // month 4, week 2 and funds of 50000.
        row.Add(SummaryColumn, string.Join(',', numbers[AppData.SAVEI_YEAR], numbers[AppData.SAVEI_MONTH],
            numbers[AppData.SAVEI_WEEK], game.lngs[AppData.SAVEL_MONEY]));
        row.Add(PictureColumn, picture);
        row.Add(SaveColumn, RecordStore.ReadRecord(AppData.RS_SYSTEM, AppData.GetSaveRecord(AppData.currentSaveSlot_, false)));
        row.Add("is_alive", 1);
        return row;
    }

    /// <summary>
    /// Works in two requests: the search brings only ids and years, then the full columns are
    /// fetched for at most three schools, which spares the pictures of the rest.
    /// </summary>
    private void FindSchools()
    {
        // Without a loaded save, the year of a fresh game record is used.
        int year = (apdat_.save_ ?? AppData.MakeGameRecord()).ints[AppData.SAVEI_YEAR];
        List<GameDataRecord> others =
        [
            .. Service.ConnectGameDataSearch($"friendid, number, {YearColumn}", LivingSchools + ", reg_friend=1", null,
                YearColumn, year, year - YearsApart, year + YearsApart, SearchCount, SearchBothWays)
                .Where(static row => row.GetFriendId() != Service.GetFriendIdInt()),
        ];

        string columns =
            string.Join(',', VisitorsColumn, SchoolNameColumn, SummaryColumn, PictureColumn, CountryColumn, PlayerColumn);
        var drawn = new List<GameDataRecord>();
        // Each pick leaves the pool, so no row is drawn twice; with only two candidates the loop
        // ends with two.
        while (drawn.Count < USER_MAX && others.Count > 0)
        {
            GameDataRecord row = others[AppData.Random(others.Count)];
            others.Remove(row);
            drawn.Add(new GameDataRecord(row.GetFriendId(), row.GetNumber(), columns, false));
        }

        GameDataRecord[] rows = Service.ConnectGameData([.. drawn]);
        // The query runs inside the call, so pictures are loaded on the main thread too. Rows that
        // ReadSchool refused are null and OfType drops them, so fewer than three may show.
        MainThread.Run(() => ShowSchools([.. rows.Select(ReadSchool).OfType<UserRecord>()]));
    }

    /// <summary>Null for a row that is gone or cannot be read.</summary>
    private static UserRecord? ReadSchool(GameDataRecord row)
    {
        // Fewer than four pieces refuse the row; further pieces are ignored.
        if (StringUtil.Split(row.GetString(SummaryColumn), ",") is not [var year, var month, var week, var money, ..])
            return null;
        UserRecord school = ReadNames(row);
        if (!int.TryParse(year, out school.year_) || !int.TryParse(month, out school.month_)
            || !int.TryParse(week, out school.week_) || !long.TryParse(money, out school.money_))
            return null;
        // Comes after the numbers are checked, so a refused row leaves no picture to dispose of.
        school.image_ = ForeignPicture.TryLoad(() => row.GetData(PictureColumn));
        return school;
    }

    /// <summary>
    /// Serves both search and ranking. A missing or unreadable rank or visitor count becomes 0, a
    /// missing player name "--".
    /// </summary>
    private static UserRecord ReadNames(GameDataRecord row) => new()
    {
        friendId_ = row.GetFriendId(),
        number_ = row.GetNumber(),
        rank_ = row.TryGetInteger("_rank", out int rank, 0) ? rank : 0,
        visitor_ = int.TryParse(row.GetString(VisitorsColumn), out int visitors) ? visitors : 0,
        schoolName_ = row.GetString(SchoolNameColumn),
        country_ = row.GetString(CountryColumn),
        name_ = row.GetString(PlayerColumn) ?? "--",
    };

    /// <summary>
    /// A list that is null becomes an empty one, so DrawRanking can take its length.
    /// </summary>
    private void FetchRanking() => rankList_ = Array.ConvertAll(
        Service.ConnectGameDataRanking(Service.GetFriendId(),
            $"friendid, number, {VisitorsColumn}, {PlayerColumn}, {SchoolNameColumn}",
            LivingSchools, VisitorsColumn, TOPRANK_MAX.ToString(), true, null),
        static list => Array.ConvertAll(list ?? [], ReadNames));

    /// <summary>Counts the visit and fetches the save. Loading it is the main thread's business.</summary>
    private void FetchSchool(UserRecord school)
    {
        // The visit is counted in the same request that fetches the save, so it counts even if
        // SchoolVisit then refuses that save.
        string entries = $"{VisitorsColumn}={VisitorsColumn}+1, {SaveColumn}, {VisitorsColumn}";
        GameDataRecord row = Service.ConnectGameData(new GameDataRecord(school.friendId_, school.number_, entries, false));
        // May be left null; TryEnter treats that as an empty save.
        download_ = row.GetData(SaveColumn);
    }
}
