using main;
using online;

namespace form;

/// <content>The loader thread: archives and sounds, the makers' own adverts, the counters of starts, and an advert from the
/// second start on. Whatever happens, it ends in the title or in the error state.</content>
public partial class BootForm
{
    /// <summary>A little less than the steps there are: the bar ends nine pixels longer than it is wide.</summary>
    private const int LoadSteps = 120;

    private const int ClosingSteps = 10, ClosingPause = 50;

    /// <summary>Images of the "other" set, in the order of their fields.</summary>
    private static readonly Action<Image>[] OtherImages =
    [
        static image => GameForm.imgDataIcon = image,
        static image => GameForm.imgDestruct = image,
        static image => GameForm.imgFire = image,
        static image => GameForm.imgFuki = image,
        static image => GameForm.imgGariben = image,
        static image => GameForm.imgHumanBack = image,
        static image => GameForm.imgInterface = image,
        static image => GameForm.imgKouzi = image,
        static image => GameForm.imgYorokobi = image,
    ];

    /// <summary>How far the loader has come; the error text shows it. The main thread counts its own steps meanwhile.</summary>
    private static int loadFunc_;

    /// <summary>The loader.</summary>
    public void Run()
    {
        loadFunc_ = 5000;
        loadMax_ = 1;
        loadCnt_ = 0;
        if (TryLoad() && TryRegister())
        {
            if (!firstBoot_)
                ShowInterstitial(MyConfig.INTERSTITIAL_UNIT_ID_JA, MyConfig.INTERSTITIAL_UNIT_ID_EN);
            loadFunc_ = 5500;
            WaitForTitle();
            loadFunc_ = 5600;
            ChangeState(STATE_FINISH);
        }

        th_ = null;
    }

    /// <summary>Fetches the resource records that store 1 does not hold yet. Nothing calls this: all of them come with the game.</summary>
    public void Download()
    {
        string[] names = AppData.strDatFileName_;
        loadMax_ = names.Length;
        var store = RecordStore.OpenRecordStore(AppData.RS_RESOURCE);
        for (loadCnt_ = store.GetNumRecords(); loadCnt_ < names.Length; loadCnt_++)
            store.AddRecord(apdat_.PhpDlFile2(null, names[loadCnt_]));
        apdat_.sysSave_.ints[AppData.SYSSAVEI_FLAG] |= AppData.SYSSAVE_FLAG_RES_DOWNLOADED;
        apdat_.SaveSystem();
        JThread.Sleep(100);
        Log.Info($"ダウンロード={loadCnt_}/{loadMax_}");
    }

    private bool TryLoad()
    {
        try
        {
            loadFunc_ = 5100;
            ChangeState(STATE_LOAD);
            loadFunc_ = 5300;
            Load();
            JThread.Sleep(30);
            return true;
        }
        catch (Exception error)
        {
            Fail(LT("読み込みに失敗しました。") + loadFunc_, error);
            return false;
        }
    }

    /// <summary>Asks the makers' service for their own adverts, without which the game does not start, and counts the start.
    /// </summary>
    private bool TryRegister()
    {
        try
        {
            ChangeState(STATE_REGIST);
            loadFunc_ = 5400;
            string url = MyConfig.GetIconBannerURL();
            apdat_.cmBanner_ = new CmBanner();
            Require(apdat_.cmBanner_.load(url), "apdat_.cmBanner_.load(url) == false");
            apdat_.cmIcon_ = new CmIcon();
            Require(apdat_.cmIcon_.Load(url), "apdat_.cmIcon_.Load(url) == false");
            Log.Info("ﾊﾞｰｼﾞｮﾝﾁｪｯｸ : " + MyConfig.GetRegistURL());
            GameDefines.URL_SITE = MyConfig.GetSiteURL();
            CountStart();
            return true;
        }
        catch (Exception error)
        {
            Fail(apdat_.GetHttpErrorText(), error);
            return false;
        }
    }

    private static void Require(bool loaded, string failure)
    {
        if (loaded)
            return;
        Log.Info(failure);
        throw new System.IO.IOException(failure);
    }

    private void CountStart()
    {
        int[] ints = apdat_.sysSave_.ints;
        if (ints[AppData.SYSSAVEI_FIRST_BOOT] == 0)
        {
            ints[AppData.SYSSAVEI_FIRST_BOOT] = 1;
            ints[AppData.SYSSAVEI_BOOT_COUNT] = 1;
        }
        else
        {
            ints[AppData.SYSSAVEI_BOOT_COUNT] = Next(ints[AppData.SYSSAVEI_BOOT_COUNT]);
            if (ints[AppData.SYSSAVEI_ZENKAI_VER] < AppData.APPLI_VERSION)
                ints[AppData.SYSSAVEI_CM_CLICK] = 0;
        }

        ints[AppData.SYSSAVEI_ZENKAI_VER] = AppData.APPLI_VERSION;
        SaveSystem();
    }

    /// <summary>Leaves the full bar and the logo a moment; the select key ends it.</summary>
    private void WaitForTitle()
    {
        for (int left = ClosingSteps; left > 0; left--)
        {
            try
            {
                JThread.Sleep(ClosingPause);
            }
            catch (System.Threading.ThreadInterruptedException)
            {
                // Counts as waited.
            }

            if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
                return;
        }
    }

    private void Fail(string text, Exception error)
    {
        // The player closed the window: what the loader still asks of the main thread is refused, and nothing has failed.
        if (Engine.Host.IsQuitting)
            return;
        Engine.EngineLog.Error($"The start failed at {loadFunc_}: {error}");
        Main.GetInstance().HasFailed = true;
        error_ = text;
        e_ = error;
        ChangeState(STATE_ERROR);
    }

    private void Load()
    {
        loadFunc_ = 6000;
        loadMax_ = LoadSteps;
        loadCnt_ = 0;
        LoadSet(ref apdat_.resCom_, "com.dat");
        GameForm.imgMain = apdat_.resCom_!.img[88];
        GameForm.imgCursorNo = apdat_.resCom_.img[89];
        GameForm.imgCMIcon = apdat_.resCom_.img[150];
        GameForm.imgCMMorivClub = apdat_.resCom_.img[151];
        loadCnt_++;
        LoadSet(ref apdat_.resComTouch_, "comtouch.dat");
        GameForm.imgComTouch_ = apdat_.resComTouch_!.img[61];
        loadCnt_ += 2;

        loadFunc_ = 6100;
        LoadSet(ref apdat_.resAnimal_, "animal.dat");
        Take(apdat_.resAnimal_!, GameForm.imgAnimal, 1);
        LoadSet(ref apdat_.resBill_, "bill.dat");
        Take(apdat_.resBill_!, GameForm.imgBill, GameForm.DDBillMax);
        LoadSet(ref apdat_.resBody_, "body.dat");
        Take(apdat_.resBody_!, GameForm.imgBody, GameForm.DDBodyMax);

        loadFunc_ = 6200;
        LoadSet(ref apdat_.resEvent_, "event.dat");
        LoadSet(ref apdat_.resOther_, "other.dat");
        for (int i = 0; i < OtherImages.Length; i++, loadCnt_++)
            OtherImages[i](apdat_.resOther_!.img[i]);

        loadFunc_ = 6300;
        LoadSet(ref apdat_.resFace_, "face.dat");
        Take(apdat_.resFace_!, GameForm.imgFace, 3);
        LoadSet(ref apdat_.resHome_, "home.dat");
        LoadSet(ref apdat_.resMap_, "map.dat");
        GameForm.imgFence = apdat_.resMap_!.img[0];
        GameForm.imgGrass = apdat_.resMap_.img[1];
        loadCnt_ += 2;
        Take(apdat_.resMap_, GameForm.imgRoad, GameForm.DDRoadMax, 5);
        LoadSet(ref apdat_.resSeason_, "season.dat");
        GameForm.imgSeason = apdat_.resSeason_!.img[0];
        loadCnt_++;
        LoadSounds();

        loadFunc_ = 6500;
        loadCnt_++;
        JThread.Sleep(1000);
        Log.Info($"読み込み={loadCnt_}/{loadMax_}");
    }

    private static void LoadSet(ref ResourceManager? set, string archive)
    {
        set?.Dispose();
        var loaded = new ResourceManager();
        loaded.Load(Storage.Read(Storage.MEDIA_RESOURCE, false, archive)!, 3);
        set = loaded;
    }

    /// <summary>Puts so many images of a set, from <paramref name="first"/> on, into the places that the game draws from.
    /// </summary>
    private void Take(ResourceManager set, Image[] places, int count, int first = 0)
    {
        for (int i = 0; i < count; i++, loadCnt_++)
            places[i] = set.img[first + i];
    }

    private void LoadSounds()
    {
        apdat_.resSound_?.Dispose();
        var loaded = new ResourceManager();
        loaded.Load(AppData.RSFILENAMESS[AppData.RS_RESOURCE][AppData.RSRES_SOUND]);
        foreach (int number in AppData.BGM)
        {
            loaded.sound[number].SetLoop(SoundPlayer.LOOP_INFINITY);
            loaded.sound[number].SetSoundType(SoundPlayer.TYPE_BGM);
        }

        foreach (int number in AppData.SE)
            loaded.sound[number].SetSoundType(SoundPlayer.TYPE_SE);
        apdat_.resSound_ = loaded;
    }
}
