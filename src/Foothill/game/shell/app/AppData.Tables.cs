namespace main;

/// <content>Numbers by which screens name forms, records, sounds, captions and colours.</content>
public partial class AppData
{
    /// <summary>The application's version, 1.17.</summary>
    public const int APPLI_VERSION = 117;

    // Forms.
    public const int FORMID_BOOT  = 0;
    public const int FORMID_TITLE = 1;
    public const int FORMID_GAME  = 2;
    public const int FORMID_RANK  = 3;
    public const int FORMID_SUB   = 4;
    public const int FORMID_DEBUG = 5;
    public const int FORMID_PRINT = 6;

    // Kinds of packaged resources.
    public const int RES_XLS   = 0;
    public const int RES_COM   = 1;
    public const int RES_TITLE = 2;
    public const int RES_GAME  = 3;
    public const int RES_SOUND = 4;
    public const int RES_END   = 5;

    // Record stores, and the records in each.
    public const int RS_SYSTEM   = RecordStore.SystemStore;
    public const int RS_RESOURCE = RecordStore.ResourceStore;

    public const int RSSYS_SYSSAVE = 0;
    public const int RSSYS_SAVE1   = 1;
    public const int RSSYS_SAVE2   = 2;
    public const int RSSYS_AUTO1   = 3;
    public const int RSSYS_AUTO2   = 4;

    public const int RSRES_XLS   = 0;
    public const int RSRES_COM   = 1;
    public const int RSRES_TITLE = 2;
    public const int RSRES_GAME  = 3;
    public const int RSRES_SOUND = 4;

    // Animations of the common set, of the game set and of the touch set.
    public const int RESCOM_SEB_BARW     = 0;  // page arrows
    public const int RESCOM_SEB_FINGER_L = 1;
    public const int RESCOM_SEB_FINGER_R = 2;
    public const int RESCOM_SEB_TITLEBAR = 3;
    public const int RESCOM_SEB_NUM1     = 4;  // digits
    public const int RESCOM_SEB_SAVELOAD = 5;

    public const int RESGAME_SEB_TREE  = 0;
    public const int RESGAME_SEB_MORIV = 1;

    public const int RESCOMTOUCH_SEB_TOUCH_SCR_BAR = 0;
    public const int RESCOMTOUCH_SEB_TOUCH_SCR_ARW = 1;
    public const int RESCOMTOUCH_SEB_TOUCH_ARROW   = 2;

    // Sounds, in the order of the sound folder.
    public const int RESSOUND_SND_BGM00 = 0;
    public const int RESSOUND_SND_BGM01 = 1;
    public const int RESSOUND_SND_BGM02 = 2;
    public const int RESSOUND_SND_BGM03 = 3;
    public const int RESSOUND_SND_BGM04 = 4;
    public const int RESSOUND_SND_BGM05 = 5;
    public const int RESSOUND_SND_BGM06 = 6;
    public const int RESSOUND_SND_BGM07 = 7;
    public const int RESSOUND_SND_BGM08 = 8;
    public const int RESSOUND_SND_BGM09 = 9;
    public const int RESSOUND_SND_BGM10 = 10;
    public const int RESSOUND_SND_SE00  = 11;
    public const int RESSOUND_SND_SE01  = 12;
    public const int RESSOUND_SND_SE02  = 13;
    public const int RESSOUND_SND_SE03  = 14;
    public const int RESSOUND_SND_SE04  = 15;
    public const int RESSOUND_SND_SE05  = 16;
    public const int RESSOUND_SND_SE06  = 17;
    public const int RESSOUND_SND_SE07  = 18;
    public const int RESSOUND_SND_SE08  = 19;
    public const int RESSOUND_SND_SE09  = 20;
    public const int RESSOUND_SND_SE10  = 21;
    public const int RESSOUND_SND_SE11  = 22;
    public const int RESSOUND_SND_SE12  = 23;
    public const int RESSOUND_SND_SE13  = 24;
    public const int RESSOUND_SND_SE14  = 25;
    public const int RESSOUND_SND_SE15  = 26;

    // Soft-key captions, by their place in softLabels_.
    public const int SOFT_NONE      = 0;
    public const int SOFT_KETTEI    = 1;
    public const int SOFT_SYURYOU   = 2;
    public const int SOFT_MODORU    = 3;
    public const int SOFT_HAI       = 4;
    public const int SOFT_IIE       = 5;
    public const int SOFT_KAKUNIN   = 6;
    public const int SOFT_SAVE      = 7;
    public const int SOFT_MENU      = 8;
    public const int SOFT_MY        = 9;
    public const int SOFT_HIGH_RANK = 10;
    public const int SOFT_SITE      = 11;

    // Sending a save: waiting for the player, or under way.
    public const int SENDSTATE_WAIT       = 0;
    public const int SENDSTATE_CONNECTING = 1;

    public const int ENDING_YEAR      = 15;
    public const int REGIST_WAIT      = 30;
    public const int FILL_MARGIN_W    = 4;
    public const int FILL_MARGIN_H    = 1;
    public const int CALL_MODE_ADMOB  = 0;
    public const int CALL_MODE_MENU   = 1;
    public const int CALL_MODE_MASTER = 2;

    /// <summary>Names of the resource kinds.</summary>
    public static readonly string[] strDatFileName_ = ["xls", "com", "title", "game", "sound"];

    /// <summary>Record names by store.</summary>
    public static readonly string[][] RSFILENAMESS =
    [
        ["system", "save1", "save2", "auto1", "auto2"],
        ["xls", "com", "title", "game", "sound"],
    ];

    /// <summary>Sounds that are background music: they loop and follow the music level.</summary>
    public static readonly int[] BGM = [0, 2, 3, 4, 5, 6, 7, 8, 9];

    /// <summary>Sounds that are effects.</summary>
    public static readonly int[] SE = [1, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 23, 24, 25, 26];

    /// <summary>Soft-key captions. The online edition puts its own text into the last one.</summary>
    public static readonly string[] softLabels_ =
        ["", "決定", "終了", "戻る", "はい", "いいえ", "確認", "ｾｰﾌﾞ", "ﾒﾆｭｰ", "自分", "上位", "ｻｲﾄ"];

    public static readonly int DEF_COLOR_BLACK  = Graphics.GetColorOfRGB(30, 30, 30);
    public static readonly int DEF_COLOR_WHITE  = Graphics.GetColorOfRGB(255, 255, 255);
    public static readonly int DEF_COLOR_BROWN  = Graphics.GetColorOfRGB(80, 39, 39);
    public static readonly int DEF_COLOR_BROWN2 = Graphics.GetColorOfRGB(72, 64, 0);
    public static readonly int DEF_COLOR_GRAY5  = Graphics.GetColorOfRGB(68, 68, 68);
    public static readonly int DEF_COLOR_BLUE   = Graphics.GetColorOfRGB(0, 82, 247);
    public static readonly int DEF_COLOR_BLUE2  = Graphics.GetColorOfRGB(23, 98, 255);
    public static readonly int DEF_COLOR_BLUE3  = Graphics.GetColorOfRGB(17, 156, 255);
    public static readonly int DEF_COLOR_BLUE4  = Graphics.GetColorOfRGB(81, 173, 245);
}
