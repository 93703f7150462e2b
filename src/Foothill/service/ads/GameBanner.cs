using System.Text;
using online;

namespace moriv.vanta.system;

/// <summary>The strip of the window that a banner advert takes. Until there is one, it shows the game's own banners in
/// turn.</summary>
public class GameBanner : SurfaceBase
{
    private const int FriendBanner = 0;
    private const int None = -1;

    /// <summary>How long a banner stays, and how long the strip waits before it asks for an advert.</summary>
    private const int BannerMillis = 20000, AdvertDelay = 10000;

    private const int AreaId = 0;

    /// <summary>The banners in "banner.dat".</summary>
    private static readonly string[] FILENAMES =
    [
        "friend_banner_00.png",
        "plaza_banner_00.png",
        "plaza_banner_01.png",
        "plaza_banner_02.png",
        "plaza_banner_03.png",
        "plaza_banner_04.png",
    ];

    private static GameBanner? instance_;
    private static Image? image_;

    private readonly IApplication app_ = IApplication.GetCurrentApp();
    private readonly Canvas canvas_ = Canvas.GetInstance();
    private readonly JRandom random_ = new();
    private readonly long showBeginTime_ = JSystem.CurrentTimeMillis();
    private int current_ = None;
    private long currentBeginTime_;

    /// <summary>What an invitation begins with.</summary>
    private string friendBanner_ = "";

    public static GameBanner GetInstance() => instance_ ??= new GameBanner();

    public override void Draw(Graphics g)
    {
        if (!GameDefines.ADMOBGOOLE_ENABLE)
            return;
        if (!Visible())
        {
            Unload();
            return;
        }

        ChooseContent();

        g.SetColor(0, 0, 0);
        g.FillRect(GetX(), GetY(), GetWidth(), GetHeight());
        if (image_ is not null)
            DrawBanner(g, image_);
    }

    public override void OnTouchEvent(TouchEvent evt)
    {
        if (evt.type != TouchEvent.TYPE_CLICK)
            return;
        if (evt.component.value == FriendBanner)
            Invite();
        else
            Canvas.OpenBrowser(GameDefines.URL_SITE);
    }

    public override bool IsGameSurface() => false;

    public override void RotateClear()
    {
    }

    /// <summary>Whether the strip is on the screen and no advert covers it.</summary>
    public bool Visible() => GetY() < app_.GetHeight() && canvas_.GetAdMobView()?.IsLoad() != true;

    /// <summary>Shows another banner. The first one is always the invitation.</summary>
    public void Load()
    {
        JarInflater? archive = null;
        try
        {
            archive = new JarInflater(Storage.Read(Storage.MEDIA_RESOURCE, false, "banner.dat")!);
            friendBanner_ = Encoding.UTF8.GetString(archive.GetData("friend_banner.txt")!);
            List<int> candidates = FindCandidates(archive);
            Unload();
            if (candidates.Count == 0)
                return;
            int next = candidates[Math.Abs(random_.NextInt() % candidates.Count)];
            image_ = Image.Load(archive.GetData(FILENAMES[next])!);
            (current_, currentBeginTime_) = (next, JSystem.CurrentTimeMillis());
        }
        catch (Exception error)
        {
            Log.Error("banner.dat", error);
            Unload();
        }
        finally
        {
            archive?.Close();
        }
    }

    public void Unload()
    {
        image_?.Dispose();
        image_ = null;
        current_ = None;
    }

    /// <summary>Begins a letter to a friend.</summary>
    private void Invite()
    {
        string page = global::system.FriendData.InvitationLink;
        AppPlugin.LaunchMailer("", $"{friendBanner_}\n{page}\n\n");
    }

    private List<int> FindCandidates(JarInflater archive)
    {
        var candidates = new List<int>();
        for (int i = 0; i < FILENAMES.Length; i++)
        {
            bool comesFirst = i == FriendBanner || image_ is not null;
            if (comesFirst && i != current_ && archive.Exist(FILENAMES[i]))
                candidates.Add(i);
        }

        return candidates;
    }

    /// <summary>Asks for an advert when it is time, and changes the own banner until then.</summary>
    private void ChooseContent()
    {
        long now = JSystem.CurrentTimeMillis();
        AdMobView? advert = canvas_.GetAdMobView();
        if (advert is not null && !advert.IsStart() && now - showBeginTime_ >= AdvertDelay)
            advert.Start();
        if (advert?.IsStart() != true && (image_ is null || now - currentBeginTime_ > BannerMillis))
            Load();
    }

    /// <summary>A little darker, unless it is pressed.</summary>
    private void DrawBanner(Graphics g, Image banner)
    {
        float width = (float)GetHeight() / banner.GetHeight() * banner.GetWidth();
        float x = (GetWidth() - width) * 0.5f;
        bool pressed = CheckFirstTouch(AreaId);
        if (!pressed)
            g.SetRenderMode(Graphics.OP_ADD, 240, 15);
        g.DrawScaledImage(banner, x, GetY(), width, GetHeight(), 0, 0, banner.GetWidth(), banner.GetHeight());
        if (!pressed)
            g.SetRenderMode();
        AddTouchComponent(AreaId, (int)x - GetX(), 0, (int)width, GetHeight(), current_, null);
    }
}
