namespace form;

/// <summary>The pictures of a figure (HumanAnime), rows of BodyFace. Directions are those of the map: north is -y, the upper
/// right of the screen, and east is +x, the lower right.</summary>
public static class Pose
{
    // Each is followed by the two steps of its walk.
    public const sbyte StandNorth = 0;
    public const sbyte StandEast  = 3;
    public const sbyte StandSouth = 6;
    public const sbyte StandWest  = 9;

    public const sbyte SitNorth   = 12;
    public const sbyte ReachNorth = 13;
    public const sbyte SitEast    = 14;
    public const sbyte HoldEast   = 15;
    public const sbyte SitSouth   = 16;
    public const sbyte HoldSouth  = 17;
    public const sbyte SitWest    = 18;
    public const sbyte LeanWest   = 19;

    // Standing with the head turned.
    public const sbyte NorthLookWest = 20;
    public const sbyte NorthLookEast = 21;
    public const sbyte EastLookNorth = 22;
    public const sbyte EastLookSouth = 23;
    public const sbyte SouthLookEast = 24;
    public const sbyte SouthLookWest = 25;
    public const sbyte WestLookNorth = 26;
    public const sbyte WestLookSouth = 27;

    // Pairs that alternate.
    public const sbyte JumpEast   = 28;
    public const sbyte JumpEast2  = 29;
    public const sbyte JumpSouth  = 30;
    public const sbyte JumpSouth2 = 31;
    public const sbyte Desk       = 32;
    public const sbyte Desk2      = 33;
    public const sbyte Write      = 34;
    public const sbyte Write2     = 35;

    // Sitting with the head turned.
    public const sbyte SitNorthLookWest = 36;
    public const sbyte SitNorthLookEast = 37;
    public const sbyte SitEastLookNorth = 38;
    public const sbyte SitEastLookSouth = 39;
    public const sbyte SitSouthLookWest = 40;
    public const sbyte SitSouthLookEast = 41;
    public const sbyte SitWestLookSouth = 42;
    public const sbyte SitWestLookNorth = 43;

    // Drawn whole, from the sheet of the pool.
    public const sbyte Swim  = 44;
    public const sbyte Swim2 = 45;
}
