namespace main;

/// <summary>A school that a later version of the game has saved. Its stream cannot be read here, but its record can.</summary>
internal sealed class NewerSaveException(Property save)
    : Exception($"This save has version {save.ints[AppData.SAVEI_SAVEDATA_VERSION]}, which a newer game made.")
{
    public Property Save { get; } = save;
}
