using form;

namespace Tests.game.sim.tables;

/// <summary>Brings the master tables to the state of a program just started.</summary>
internal static class FreshTables
{
    public static void Build()
    {
        GameForm.Rnd = new JRandom(1);
        Array.Clear(GameForm.CalenEnabled);
        Array.Clear(GameForm.KentikuBillMax);
        GameForm.NewGamePara();
    }
}
