namespace moriv.vanta.ui;

/// <summary>A set of pictures, animations and sounds, addressed by number. List files inside an archive say what the set
/// holds. The owner loads it from any thread and disposes it with everything in it.</summary>
/// <remarks>Objects are made on the main thread in slices, so that a loader on a worker leaves it time to draw.</remarks>
public partial class ResourceManager
{
    /// <summary>Kinds of lists. Only pictures, animations and sounds become objects.</summary>
    public const int RES_IMAGE = 0, RES_SEB = 1, RES_SOUND = 2, RES_FIGURE = 3, RES_ACT_TABLE = 4, RES_TEXTURE = 5, RES_GROUP = 6;

    public const int SOUND_MLD = 0, SOUND_MMF = 1, SOUND_SPF = 2, SOUND_MIDI = 3, SOUND_WAVE = 4, SOUND_JET = 5, SOUND_OGG = 6;

    /// <summary>Extensions by sound format.</summary>
    public static readonly string[] SOUND_EXT = ["mld", "mmf", "spf", "mid", "wav", "jet", "ogg"];

    /// <summary>List files by kind.</summary>
    public static readonly string[] LIST_FILE = ["img.inf", "seb.inf", "snd.inf", "fig.inf", "act.inf", "tex.inf", "grp.inf"];

    private const int TaskSlice = 200;

    /// <summary>The set's objects by number. Numbers that no entry claims hold null; callers name those of their own
    /// lists.</summary>
    public Image[] img = [];
    public Seb[] seb = [];
    public SoundBase[] sound = [];

    private readonly string[] listFile_;

    /// <summary>Entries of each kind: by line until the first load is complete, then by number.</summary>
    private readonly string?[][] list_ = new string[LIST_FILE.Length][];

    /// <summary>Folder of the packaged files from which the archive was opened.</summary>
    private string? directory_;

    /// <summary>Record from which the set was loaded, or -1.</summary>
    private int rsId_ = -1, rcId_ = -1;
    private int loadNum_, loadCnt_;
    private bool loaded_;

    /// <summary>Kinds whose objects are named after their files: bit 0 pictures, 1 animations, 2 sounds.</summary>
    private int recordNameBits_ = 255;

    /// <summary>Names of the list files; null takes the usual one, an empty name leaves the kind out.</summary>
    public ResourceManager(string? imgList = null, string? sebList = null, string? sndList = null, string? figList = null,
        string? actList = null, string? texList = null, string? grpList = null)
    {
        listFile_ = [imgList!, sebList!, sndList!, figList!, actList!, texList!, grpList!];
        for (int kind = 0; kind < LIST_FILE.Length; kind++)
            listFile_[kind] ??= LIST_FILE[kind];
        _init();
    }

    public ResourceManager SetRecordNameBits(int bits)
    {
        recordNameBits_ = bits;
        return this;
    }

    public int GetRecordNameBits() => recordNameBits_;

    public int GetProgTotal() => loadNum_;

    public int GetProgNow() => loadCnt_;

    /// <summary>Progress in percent.</summary>
    public int GetProgLevel() => loadNum_ == 0 ? 0 : loadCnt_ * 100 / loadNum_;

    public void DrawSeb(Graphics g, float x, float y, int no) => seb[no].Draw(g, x, y, img, -1);

    public void DrawSeb(Graphics g, float x, float y, int no, int frame) => DrawSeb(g, x, y, no, frame, -1);

    /// <summary>Draws a frame, counted on past the animation's end from its beginning; -1 draws every layer.</summary>
    public void DrawSeb(Graphics g, float x, float y, int no, int frame, int layer) =>
        seb[no].DrawFrame(g, x, y, img, Wrap(no, frame), layer);

    public void DrawSebAnchor(Graphics g, float x, float y, int no, int anchor) =>
        DrawSebAnchor(g, x, y, no, seb[no].GetCurFrame(), -1, anchor);

    public void DrawSebAnchor(Graphics g, float x, float y, int no, int frame, int anchor) =>
        DrawSebAnchor(g, x, y, no, frame, -1, anchor);

    /// <summary>Draws with the frame's visible rectangle placed by the anchor bits.</summary>
    public void DrawSebAnchor(Graphics g, float x, float y, int no, int frame, int layer, int anchor)
    {
        frame = Wrap(no, frame);
        float[] offset = GetSebAnchorPosition(0, 0, no, frame, anchor);
        seb[no].SetOffset(offset[0], offset[1]);
        try
        {
            seb[no].DrawFrame(g, x, y, img, frame, layer);
        }
        finally
        {
            seb[no].ClearOffset();
        }
    }

    /// <summary>Where the frame must be drawn so that its visible rectangle lies at the point with that anchor; a shared
    /// array.</summary>
    public float[] GetSebAnchorPosition(float x, float y, int no, int frame, int anchor)
    {
        short[] rect = seb[no].GetBoundingRect(frame);
        return Graphics.GetAnchorPositionF(x - rect[0], y - rect[1], rect[2], rect[3], anchor);
    }

    /// <inheritdoc cref="GetSebAnchorPosition"/>
    public float[] GetSebAnchorPositionF(float x, float y, int no, int frame, int anchor) =>
        GetSebAnchorPosition(x, y, no, frame, anchor);

    /// <summary>Decodes every picture now.</summary>
    public void UseAllImages() => ForEachImage(static image => image.Use());

    /// <summary>Gives the textures back.</summary>
    public void UnuseAllImages() => ForEachImage(static image => image.Unuse());

    /// <summary>Brings every picture into memory and keeps it: pictures of a record as encoded bytes where their entry says so,
    /// all others decoded.</summary>
    public void LoadJarImages() => ForEachImage(image =>
    {
        if (!image.useBin_ || rsId_ == -1)
        {
            image.Use();
            image.lockExpiration_ = true;
            return;
        }

        JarInflater jar = OpenJarCache(rsId_, rcId_);
        byte[]? palette = image.paletteFile_ is null ? null : jar.GetData(image.paletteFile_);
        image.src_ = Image.OverwritePaletteData(jar.GetData(image.file_), palette);
        string optionFile = Image.GetOptionFile(image.file_)!;
        image.optSrc_ = jar.Exist(optionFile) ? jar.GetData(optionFile) : null;
    });

    /// <summary>Gives back what <see cref="LoadJarImages"/> took.</summary>
    public void DisposeJarImages() => ForEachImage(image =>
    {
        image.Unuse();
        if (rsId_ != -1)
        {
            image.src_ = null;
            image.optSrc_ = null;
        }

        image.lockExpiration_ = true;
    });

    /// <summary>Disposes everything in the set; it may be loaded again.</summary>
    public void Dispose(bool keepFileList = false)
    {
        ForEach(sound, static sound => sound.Dispose());
        ForEach(seb, static seb => seb.Dispose());
        ForEach(img, static image => image.Dispose());
        img = [];
        seb = [];
        sound = [];
        if (!keepFileList)
            Array.Fill(list_, []);
        loadNum_ = 0;
        loadCnt_ = 0;
        loaded_ = false;
    }

    /// <summary>Empties the set and its lists without disposing anything.</summary>
    public void _init()
    {
        img = [];
        seb = [];
        sound = [];
        Array.Fill(list_, []);
    }

    private int Wrap(int no, int frame) => seb[no].GetMaxFrame() == 0 ? frame : frame % seb[no].GetMaxFrame();

    private void ForEachImage(Action<Image> action) => ForEach(img, action);

    /// <summary>Runs over the filled slots on the main thread, in slices.</summary>
    private static void ForEach<T>(T?[] objects, Action<T> action) where T : class
    {
        if (objects.Length == 0)
            return;
        StartAsyncTask(TaskSlice, index =>
        {
            if (index >= objects.Length)
                return false;
            if (objects[index] is { } item)
                action(item);
            return true;
        });
    }
}
