namespace form;

/// <summary>The keys of the campus screen, which clicks press too; <see cref="CampusKeys"/> knows what each does.</summary>
public partial class GameForm
{
    /// <summary>The keys of the campus screen, once a frame: first what moves the view, then the commands.</summary>
    public void RunKey()
    {
        errorFunc_ = 20000;
        if (!IsScreenFree)
            return;
        if (Config.DEBUG_CMD && canvas_.CheckKeyPulse(Canvas.KEY_0))
            (DebugBackForm, ModeForm) = (ModeForm, WindowId.Debug);

        errorFunc_ = 20100;
        bool hasMoved = Scroll();
        if (!hasMoved && (touchCameraSpeed_.GetX() != 0 || touchCameraSpeed_.GetZ() != 0))
            Fling();

        errorFunc_ = 20300;
        CursorTracking.KeepCameraOnMap();
        if (hasMoved && PointerMode == CursorMode.Following)
            CampusKeys.StopFollowing();
        CampusKeys.RunCommand();
    }

    /// <summary>Opens the list of classrooms, in class order.</summary>
    public static void CommonClass()
    {
        FormX = FormY = StatusX = StatusY = TClassListMax = 0;
        for (int facilitySlot = 0; facilitySlot < BillMax; facilitySlot++)
        {
            if (BillEnabled[facilitySlot] == 1 && Facilities.IsClassroom(facilitySlot))
                SlotList.Insert(TClassList, ref TClassListMax, facilitySlot, static classroom => BillClass[classroom]);
        }

        if (TClassListMax == 0)
        {
            AddKaiwa("なんと学内に教室が存在しないようです…急いで教室を建設しましょう!!", 0);
            return;
        }

        StatusY = 4;
        ModeForm = WindowId.Classroom;
    }
}
