namespace form;

/// <content>Two screens on which the developer tries lists and uniforms.</content>
public partial class SubForm
{
    private static void FillTestList()
    {
        GameForm.StatusY = GameForm.FormY = 0;
        for (GameForm.ListMax = 0; GameForm.ListMax < 10; GameForm.ListMax++)
            GameForm.List[GameForm.ListMax] = GameForm.ListMax;
    }

    private bool UpdateTestList()
    {
        ScrollList.Update();
        int step = GetStep(Canvas.KEY_LEFT, Canvas.KEY_RIGHT);
        if (step != 0)
        {
            GameForm.FormX = (GameForm.FormX + step + 3) % 3;
            GameForm.FormPageNow = 0;
        }

        return true;
    }

    /// <summary>Page 0 chooses the uniforms, page 1 goes on below.</summary>
    private bool UpdateTestUniforms()
    {
        SetSoftLabel(LT("ｿﾌﾄ1"), LT("ｿﾌﾄ2"), null, null);
        int lastRow = GameForm.FormY == 0 ? 2 : 3;
        GameForm.StatusY += GetStep(Canvas.KEY_UP, Canvas.KEY_DOWN);
        if (GameForm.FormY == 0 && GameForm.StatusY > lastRow)
            (GameForm.FormY, GameForm.StatusY) = (1, 0);
        else if (GameForm.FormY == 1 && GameForm.StatusY < 0)
            (GameForm.FormY, GameForm.StatusY) = (0, 2);
        GameForm.StatusY = Math.Clamp(GameForm.StatusY, 0, 3);

        if (GameForm.FormY == 0 && GameForm.StatusY is 1 or 2)
            GameForm.SetSeifukuIndex[GameForm.StatusY - 1] += GetStep(Canvas.KEY_LEFT, Canvas.KEY_RIGHT);
        return !(canvas_.CheckKeyPulse(Canvas.KEY_SOFT2) || canvas_.CheckKeyPulse(Canvas.KEY_SELECT)) || Pop();
    }

    private int GetStep(int back, int forth) =>
        canvas_.CheckKeyRepeat(forth) ? 1 : canvas_.CheckKeyRepeat(back) ? -1 : 0;
}
