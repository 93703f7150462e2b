namespace form;

/// <summary>The buttons of the menu bar from the top (MenuSubY, and the places in MenuZenkaiY and MenuNew).</summary>
public static class MenuButton
{
    public const int Build = 0, Manage = 1, Campus = 2, Lists = 3, Map = 4, System = 5;

    public const int Count = 6;
}
