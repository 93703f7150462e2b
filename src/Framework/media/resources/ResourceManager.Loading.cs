namespace moriv.vanta.ui;

/// <summary>Making the objects that the lists name.</summary>
public partial class ResourceManager
{
    /// <summary>Loads from an archive's bytes. <paramref name="m3dVer"/> is accepted for older callers.</summary>
    public void Load(byte[] data, int m3dVer = 3) => WithJar(new JarInflater(data), jar => Load(jar, m3dVer));

    /// <summary>Loads from an open archive, which stays open.</summary>
    public void Load(JarInflater jar, int m3dVer = 3)
    {
        LoadReady(jar);
        LoadStart(jar, m3dVer);
    }

    /// <summary>Loads a packaged archive by its name; loose files of the folder of that name count first.</summary>
    public void Load(string directory, int m3dVer = 3)
    {
        int dot = directory.LastIndexOf('.');
        WithJar(new JarInflater(dot < 0 ? directory : directory[..dot]), jar => Load(jar, m3dVer));
    }

    /// <summary>Loads the archive kept in a record. Its pictures read their bytes from there when they are first used.</summary>
    public void Load(int rsId, int rcId, int m3dVer)
    {
        byte[] data = RecordStore.ReadRecord(rsId, rcId);
        rsId_ = rsId;
        rcId_ = rcId;
        Load(data, m3dVer);
    }

    /// <summary>Makes the objects of the lists. On a set that is loaded already, only the entries left to other
    /// archives.</summary>
    public void LoadStart(JarInflater jar, int m3dVer = 3)
    {
        int[][]? numbers = null;
        if (!loaded_)
        {
            loadCnt_ = 0;
            numbers = TakeNumbers();
            img = new Image[list_[RES_IMAGE].Length];
            seb = new Seb[list_[RES_SEB].Length];
            sound = new SoundBase[list_[RES_SOUND].Length];
        }

        var pass = new LoadPass(this, jar);
        while (MainThread.Ask(pass.RunSlice))
        {
        }

        if (numbers is not null)
        {
            img = Arrange(img, numbers[RES_IMAGE]);
            seb = Arrange(seb, numbers[RES_SEB]);
            sound = Arrange(sound, numbers[RES_SOUND]);
            for (int kind = 0; kind < list_.Length; kind++)
                list_[kind] = Arrange(list_[kind], numbers[kind]);
        }

        LoadOptimisations(jar);
        MainThread.Run(FillAtlases);
        loaded_ = true;
    }

    public void LoadStart(byte[] data, int m3dVer = 3) => WithJar(new JarInflater(data), jar => LoadStart(jar, m3dVer));

    /// <summary>Decodes a picture at once.</summary>
    public static Image LoadImage(byte[] data, Image.Format format, Image.Filter filter) => Image.Load(data, format, filter);

    public static Image LoadImage(InputStream stream, Image.Format format, Image.Filter filter) =>
        Image.Load(stream, format, filter);

    public static Seb LoadSeb(byte[] data) => new(data);

    public static Seb LoadSeb(InputStream stream) => new(stream);

    /// <summary>A sound by the path of its clip; null for formats that this machine does not play.</summary>
    public static SoundBase? LoadSound(string file, int format) =>
        format == SOUND_OGG ? SoundOGG.Load(Config.ConvertExtension(file)) : null;

    public static SoundBase? LoadSound(byte[] data, int format) =>
        throw new NotSupportedException("loadSound:バイナリからのロードは対応していません。");

    public static SoundBase? LoadSound(InputStream stream, int format) =>
        throw new NotSupportedException("loadSound:ストリームからのロードは対応していません。");

    private void LoadOptimisations(JarInflater jar)
    {
        for (int i = 0; i < img.Length; i++)
        {
            if (img[i] is null)
                continue;
            string file = Image.GetOptionFile(list_[RES_IMAGE][i])!;
            if (jar.Exist(file))
                img[i].LoadOptimize(jar.GetData(file), img);
        }
    }

    private void FillAtlases()
    {
        var groups = new SortedDictionary<int, List<Image?>>();
        foreach (Image? image in img)
        {
            if (image is null || image.imageAtlasId_ == -1)
                continue;
            if (!groups.TryGetValue(image.imageAtlasId_, out List<Image?>? group))
                groups.Add(image.imageAtlasId_, group = []);
            group.Add(image);
        }

        foreach ((int id, List<Image?> images) in groups)
            ImageAtlasManager.GetInstance().ImageToAtlas(id, -1, images.ToArray(), null);
    }

    private static void WithJar(JarInflater jar, Action<JarInflater> action)
    {
        try
        {
            action(jar);
        }
        finally
        {
            jar.Close();
        }
    }

    /// <summary>One run over the lists of pictures, animations and sounds, in slices of the main thread. An object that cannot be
    /// made is logged and its slot stays as it was.</summary>
    private sealed class LoadPass(ResourceManager set, JarInflater jar)
    {
        /// <summary>Next entry of each kind.</summary>
        private readonly int[] next_ = new int[RES_SOUND + 1];

        /// <summary>Animation files of this run, by position: a file named again is not parsed again.</summary>
        private readonly string?[] sebFileName_ = new string[set.list_[RES_SEB].Length];

        /// <summary>Loads for a while; true while there is more to do.</summary>
        public bool RunSlice()
        {
            long begin = JSystem.CurrentTimeMillis();
            for (int kind = 0; kind < next_.Length; kind++)
            {
                string?[] entries = set.list_[kind];
                while (next_[kind] < entries.Length)
                {
                    int index = next_[kind]++;
                    set.loadCnt_++;
                    if (!set.CheckFileEffective(entries[index]))
                        continue;
                    LoadEntry(kind, index, entries[index]!);
                    if (JSystem.CurrentTimeMillis() - begin >= YieldTime)
                        return true;
                }
            }

            return false;
        }

        private void LoadEntry(int kind, int index, string entry)
        {
            if (kind == RES_IMAGE)
                LoadImageEntry(index, entry);
            else if (kind == RES_SEB)
                LoadSebEntry(index, entry);
            else
                LoadSoundEntry(index, entry);
        }

        private void LoadImageEntry(int index, string entry)
        {
            string file = GetFileName(entry);
            var options = new ImageEntry(entry);
            try
            {
                if (MakeImage(file, options) is not { } image)
                    return;
                image.SetStandardResolution(options.StandardWidth, options.StandardHeight);
                image.useBin_ = options.Bin;
                image.imageAtlasId_ = options.AtlasId;
                image.renderQueue_ = options.RenderQueue;
                if ((set.recordNameBits_ & 1) != 0)
                    image.SetName(file);
                set.img[index] = image;
            }
            catch (Exception e)
            {
                Log.Error("loadImageに失敗:" + file, e);
            }
        }

        /// <summary>Null when a later archive lacks the file.</summary>
        private Image? MakeImage(string file, ImageEntry options)
        {
            if (set.rsId_ != -1)
                return new Image(set.rsId_, set.rcId_, file, options.PaletteFile, options.Format, options.Filter);
            if (options.Res && !options.Bin)
                return new Image(jar.GetDirectory() + file, options.PaletteFile, options.Format, options.Filter);
            if (set.loaded_ && !jar.Exist(file))
                return null;

            byte[]? palette = options.PaletteFile is null ? null : jar.GetData(options.PaletteFile);
            byte[] data = Image.OverwritePaletteData(Read(file), palette)!;
            return options.Bin
                ? new Image(data, options.Format, options.Filter)
                : LoadImage(data, options.Format, options.Filter);
        }

        private void LoadSebEntry(int index, string entry)
        {
            string file = GetFileName(entry);
            // As with pictures, a later archive need not hold it.
            if (set.loaded_ && !jar.Exist(file))
                return;

            string[] options = StringUtil.Split(entry, ",", true, false, false);
            bool mirrored = false, upended = false;
            int cacheSize = 0;
            foreach (string option in options.AsSpan(1))
            {
                if (option.StartsWith('u'))
                    mirrored = true;
                else if (option.StartsWith('v'))
                    upended = true;
                else if (option.StartsWith('c'))
                    cacheSize = JInteger.ParseInt(option[1..]);
            }

            int first = Array.IndexOf(sebFileName_, file);
            sebFileName_[index] = file;
            try
            {
                Seb seb = first >= 0 && set.seb[first] is { } known ? new Seb(known) : LoadSeb(Read(file));
                if ((set.recordNameBits_ & 2) != 0)
                    seb.SetName(file);
                seb.manager_ = set;
                seb.Reverse(mirrored, upended);
                if (cacheSize >= 1)
                    seb.SetCacheSize(cacheSize);
                set.seb[index] = seb;
            }
            catch (Exception e)
            {
                Log.Error("loadSebに失敗:" + file, e);
            }
        }

        private void LoadSoundEntry(int index, string entry)
        {
            string file = Config.ConvertExtension(entry.ToLowerInvariant());
            int format = Array.FindIndex(SOUND_EXT, file.EndsWith);
            if (format < 0)
                return;
            try
            {
                if (LoadSound(set.directory_ + file, format) is not { } sound)
                    return;
                if ((set.recordNameBits_ & 4) != 0)
                    sound.SetName(file);
                set.sound[index] = sound;
            }
            catch (Exception e)
            {
                Log.Error("loadSoundに失敗:" + file, e);
            }
        }

        private byte[] Read(string file) => jar.GetData(file) ?? throw new System.IO.FileNotFoundException(file);
    }
}
