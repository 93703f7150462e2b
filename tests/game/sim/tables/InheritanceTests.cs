using System.Collections;
using System.Linq;
using System.Reflection;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.tables;

/// <summary>The way from one school over the title to the next.</summary>
public sealed class InheritanceTests : IDisposable
{
    /// <summary>Families whose state is that of a window, a scene or the developer, and set when one of them opens.
    /// </summary>
    private static readonly string[] Screens =
        ["Bomb", "DM_", "Debug", "Form", "HumanScene", "Kaiwa", "Net", "Nexs", "Scene", "Status", "YesNo"];

    /// <summary>In this order: records across all schools; columns of the fixed tables that hold nothing; what belongs to the
    /// window; fields of windows and scenes with names like the school's; lists and marks that are filled before they are read.
    /// </summary>
    private static readonly string[] Kept = """
        KentikuRaikyaku KirokuLoad KirokuSuzi KirokuTouroku MapFieldClear

        DreamGokakuMax DreamPointMax KentikuKoumoku KentikuZY MapVersionMax OfferSyurui TakasaMy2CX TakasaMy3CX ZyugyoKamokuLow
        ZyugyoUpKenkyu ZyugyoUpTime ZyuminKamokuMoto ZyuminSeikakuMoto ZyuminWalkLong

        GameHeight GameInstall GameStart GameWidth MorivServer OffScreenMode scale_

        ChosenIndex ClearMax ClearPoint ClearPointTotal DreamHard DreamIndex DreamTempOB EventActionMode EventAnimaIndex EventAnime
        EventAnimeMode EventCaption EventFuki EventGraphAnime EventGraphic EventGraphMode EventGuest EventJumpPower EventJumpY
        EventModoriForm EventNextGraph EventNextLoad EventNextShikin EventNextShikinMode EventObjecMode EventStringCenter
        EventSuccess EventSuzi EventSuzi2 EventTargetHuman EventTextTime EventTime GyouziIndex HelpX HenkaBackForm HosokuGX HosokuGY
        HosokuSX HosokuSY KadaiIndex KadaiSuccessOK MenuSubTime MenuTime ModeCaption ModeFormBack ModeMenu NewsNextMode NinkiHenka
        OfferIndex PanelMode RefreshEvent SenseiUpMax SenseiUpPoint SisterIndex SoftLabelTemp1 SoftLabelTemp2 SoundNextBGM
        TitleCMMode ZyugyoIndex ZyugyoZenkaiKamoku ZyuminIndex

        CallList CallListMax FriendList FriendListMax GakuenKoumonBill KentikuStep KentikuX KentikuX2 KentikuY KentikuY2 KeyAnimeT
        KeyCameraTime KeyPress List ListMax MeetIndex MeetList MeetListMax MessageAnime MessageColor MessageIcon MessageMode
        MessageNoSound ObjecFukiNow ObjecUpDown PointerTimeHuman ReportDay ReportMaxOn ReportMode ReportShikin SeitoList SeitoListMax
        SenmonList SenmonListMax SenmonMode TClassList TClassListMax TParaHumanList TParaHumanListMax TTakaOK TTakasa TargetBoxColor
        TargetBoxIcon errorFunc_
        """.Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries);

    public void Dispose() => GameState.AtStart.Restore();

    /// <summary>Everything that a school can change is changed. What the return to the title leaves of that must be cleared there,
    /// or have a reason to stay.</summary>
    [Fact]
    public void TheNextSchoolInheritsNothing()
    {
        Found();
        var first = new GameState();
        Backtitle();
        const BindingFlags State = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;
        foreach (FieldInfo field in typeof(form.GameForm).GetFields(State))
        {
            // What is still there belongs to the fixed tables.
            if (IsEmpty(field.GetValue(null)))
                Fill(field);
        }

        Found();
        string[] inherited = [.. first.Differences().Except(Kept).Where(name => !Screens.Any(name.StartsWith))];
        Assert.True(inherited is [], "The next school inherits " + string.Join(", ", inherited) + ": clear them in Backtitle.");
    }

    private static void Found()
    {
        Backtitle();
        Rnd = new JRandom(1);
        NewGamePara();
        StartNewSchool();
    }

    private static bool IsEmpty(object? value) => value switch
    {
        string text => text.Length == 0,
        IEnumerable rows => rows.Cast<object?>().All(IsEmpty),
        sbyte or short or int or long => Convert.ToInt64(value) == 0,
        _ => false,
    };

    private static void Fill(FieldInfo field)
    {
        if (field.GetValue(null) is Array table)
            Fill(table);
        else if (field is { IsLiteral: false, IsInitOnly: false })
            field.SetValue(null, Convert.ChangeType(1, field.FieldType));
    }

    private static void Fill(Array table)
    {
        Type type = table.GetType().GetElementType()!;
        for (int i = 0; i < table.Length; i++)
        {
            if (table.GetValue(i) is Array row)
                Fill(row);
            else if (type.IsPrimitive || type == typeof(string))
                table.SetValue(Convert.ChangeType(1, type), i);
        }
    }
}
