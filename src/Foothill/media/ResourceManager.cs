namespace moriv.vanta.ui;

[Pending("loading")]
public partial class ResourceManager
{
    public const int RES_IMAGE = 0, RES_SEB = 1, RES_SOUND = 2, RES_FIGURE = 3, RES_ACT_TABLE = 4, RES_TEXTURE = 5, RES_GROUP = 6;
    public const int SOUND_MLD = 0, SOUND_MMF = 1, SOUND_SPF = 2, SOUND_MIDI = 3, SOUND_WAVE = 4, SOUND_JET = 5, SOUND_OGG = 6;

    /// <summary>The set's objects by number. Numbers that no entry claims hold null; callers name those of their own lists.</summary>
    public Image[] img = [];
    public Seb[] seb = [];
    public SoundBase[] sound = [];

    /// <summary>One step of a task run in slices: false when the index lies past the end of the work.</summary>
    public delegate bool AsyncProcessMethod(int index);

    public ResourceManager(string? imgList = null, string? sebList = null, string? sndList = null, string? figList = null,
        string? actList = null, string? texList = null, string? grpList = null) { }
    public static long YieldTime { get; set; } = 150;
    public ResourceManager SetRecordNameBits(int bits) => this;
    public int GetRecordNameBits() => 255;
    public void SetLoadFileList(int kind, string[]? lines) { }
    public void Load(byte[] data, int m3dVer = 3) => throw new NotImplementedException();
    public void Load(string directory, int m3dVer = 3) => throw new NotImplementedException();
    public void Load(int rsId, int rcId, int m3dVer) => throw new NotImplementedException();
    public void LoadReady(byte[] data) => throw new NotImplementedException();
    public void LoadStart(byte[] data, int m3dVer = 3) => throw new NotImplementedException();
    public static Image LoadImage(byte[] data, Image.Format format, Image.Filter filter) => throw new NotImplementedException();
    public static Seb LoadSeb(byte[] data) => throw new NotImplementedException();
    public static SoundBase? LoadSound(string file, int format) => throw new NotImplementedException();
    public int GetProgTotal() => 0;
    public int GetProgNow() => 0;
    public int GetProgLevel() => 0;
    public float[] GetSebAnchorPosition(float x, float y, int no, int frame, int anchor) => throw new NotImplementedException();
    public float[] GetSebAnchorPositionF(float x, float y, int no, int frame, int anchor) => throw new NotImplementedException();
    public void UseAllImages() { }
    public void UnuseAllImages() { }
    public void LoadJarImages() { }
    public void DisposeJarImages() { }
    public void Dispose(bool keepFileList = false) { }
    public static void CloseJarCache() { }
    public static void StartAsyncTask(long sliceTime, AsyncProcessMethod method) { }
}
