using form;

namespace main;

/// <content>The layouts of the stored records: a place for each value, and what a new record holds. Places never change and
/// new ones go to the end, so that records of every version load.</content>
public partial class AppData
{
    // Numbers of the system record.
    public const int SYSSAVEI_VER                = 0;
    public const int SYSSAVEI_FLAG               = 1;   // bits, see SYSSAVE_FLAG_RES_DOWNLOADED
    public const int SYSSAVEI_BGM_LEVEL          = 2;   // 0 to 5
    public const int SYSSAVEI_SE_LEVEL           = 3;   // 0 to 5
    public const int SYSSAVEI_REGIST_WAIT        = 4;
    public const int SYSSAVEI_SAVE_EXIST         = 5;
    public const int SYSSAVEI_SAVE1_DATE         = 6;   // year x 10000 + month x 100 + week, -1 an empty slot
    public const int SYSSAVEI_SAVE2_DATE         = 7;
    public const int SYSSAVEI_AUTO1_DATE         = 8;
    public const int SYSSAVEI_AUTO2_DATE         = 9;
    public const int SYSSAVEI_CURRENT_SAVE       = 10;  // slot of the last load or save
    public const int SYSSAVEI_OPEN_HIGHSPEED     = 11;  // 1 once a game was cleared
    public const int SYSSAVEI_SCREEN_ORIENTATION = 12;  // -1 follows the device
    public const int SYSSAVEI_CURRENCY           = 13;  // 0 Japanese
    public const int SYSSAVEI_PADMODE            = 14;
    public const int SYSSAVEI_CM_CLICK           = 15;
    public const int SYSSAVEI_FIRST_BOOT         = 16;  // 1 once a start was complete
    public const int SYSSAVEI_BOOT_COUNT         = 17;
    public const int SYSSAVEI_ZENKAI_VER         = 18;  // version of the previous start
    public const int SYSSAVEI_INTERSTITIAL       = 19;  // 1 once an advert was shown at the start
    public const int SYSSAVEI_END                = 20;

    public const int SYSSAVE_FLAG_RES_DOWNLOADED = 1;

    // Long numbers of the system record.
    public const int SYSSAVEL_HIGHSCORE           = 0;
    public const int SYSSAVEL_NET_HIGHSCORE       = 1;
    public const int SYSSAVEL_MONEY_HIGHSCORE     = 2;
    public const int SYSSAVEL_MONEY_NET_HIGHSCORE = 3;
    public const int SYSSAVEL_END                 = 4;

    // Texts of the system record.
    public const int SYSSAVES_HIGHSCORE_NAME       = 0;
    public const int SYSSAVES_MONEY_HIGHSCORE_NAME = 1;
    public const int SYSSAVES_SAVE1_NAME           = 2;
    public const int SYSSAVES_SAVE2_NAME           = 3;
    public const int SYSSAVES_SAVE1_MONEY          = 4;
    public const int SYSSAVES_SAVE2_MONEY          = 5;
    public const int SYSSAVES_AUTO1_NAME           = 6;
    public const int SYSSAVES_AUTO2_NAME           = 7;
    public const int SYSSAVES_AUTO1_MONEY          = 8;
    public const int SYSSAVES_AUTO2_MONEY          = 9;
    public const int SYSSAVES_ERROR                = 10;  // error log
    public const int SYSSAVES_END                  = 11;

    // Blocks of the system record.
    public const int SYSSAVEB_DATA          = 0;  // records across all games
    public const int SYSSAVEB_MORIV_SERVICE = 1;
    public const int SYSSAVEB_CM_ICON       = 2;
    public const int SYSSAVEB_END           = 3;

    // The game record.
    public const int SAVEI_SAVEDATA_VERSION = 0;
    public const int SAVEI_GAME_SPEED       = 1;  // 1 fast
    public const int SAVEI_QUALITY          = 2;
    public const int SAVEI_QUALITY2         = 3;  // 1 smooths pictures
    public const int SAVEI_COMMENT_ROAD     = 4;
    public const int SAVEI_COMMENT_KENTIKU  = 5;
    public const int SAVEI_COMMENT_SCROLL   = 6;
    public const int SAVEI_YEAR             = 7;
    public const int SAVEI_MONTH            = 8;
    public const int SAVEI_WEEK             = 9;
    public const int SAVEI_NUMBER           = 10;  // counts this player's saves, see SlotHistory; the first versions have none
    public const int SAVEI_END              = 11;

    public const int SAVEL_MONEY    = 0;
    public const int SAVEL_FOUNDED  = 1;  // when, in milliseconds: tells schools of one name apart, see UnpackGame
    public const int SAVEL_END      = 2;
    public const int SAVES_NAME     = 0;
    public const int SAVES_END      = 1;
    public const int SAVEB_GAMEDATA = 0;
    public const int SAVEB_RECORDS  = 1;  // the records across all schools, in case the system record is lost
    public const int SAVEB_END      = 2;

    public static readonly Property[] defSysSaveP_ = [];

    public static readonly int[] defSysSaveI_ =
        [APPLI_VERSION, 0, 3, 3, 0, 0, -1, -1, -1, -1, 0, 0, -1, 0, 1, 0, 0, 0, 100, 0];

    public static readonly long[] defSysSaveL_ = [0, 0, 0, 0];

    /// <summary>The names and funds of the slots never show: a slot without a date is empty.</summary>
    public static readonly string[] defSysSaveS_ =
    [
        "記録がありません", "記録がありません",
        "都立ふつう高校1", "都立ふつう高校2", "103", "104",
        "県立じどう高校1", "県立じどう高校2", "105", "106",
        "",
    ];

    public static readonly byte[][] defSysSaveB_ = [[], [], []];

    public static readonly Property[] defSaveP_ = [];
    public static readonly int[]      defSaveI_ = [0, 0, 1, 1, 0, 0, 0, 3, 3, 3, 0];
    public static readonly long[]     defSaveL_ = [500123, 0];
    public static readonly string[]   defSaveS_ = [""];
    public static readonly byte[][]   defSaveB_ = [[], []];

    /// <summary>A game record as it is before anything is stored in it.</summary>
    internal static Property MakeGameRecord() => new(defSaveP_, defSaveI_, defSaveL_, defSaveS_, defSaveB_);

    /// <summary>Tells a system record from a save, for players who have copied one over the other. Both begin with a version: the
    /// first with the application's, which never was below 100, the second with its school's, which counts from 0.</summary>
    private static bool IsSystemRecord(Property record) => record.ints[SYSSAVEI_VER] >= 100;

    /// <summary>The game record that a save holds, wherever the save comes from. It touches no state, so any thread may ask.
    /// </summary>
    /// <exception cref="NewerSaveException">Only a later version of the game can read its school.</exception>
    internal static Property UnpackGame(byte[] save)
    {
        Property record = MakeGameRecord();
        record.Load(save);
        if (IsSystemRecord(record))
            throw new IllegalFileException("This is the system record.");
        // Earlier versions didn't note it. In its place stands a number below 0, which all share who have gone on from this very save.
        if (record.lngs[SAVEL_FOUNDED] == 0)
            record.lngs[SAVEL_FOUNDED] = ~CRC64.GetValue(save);
        return record.ints[SAVEI_SAVEDATA_VERSION] <= SaveFormat.NewestVersion ? record : throw new NewerSaveException(record);
    }
}
