namespace Engine;

/// <summary>Something that holds the main thread until the player has answered, drawn over the window as it stood.</summary>
public interface IModal
{
    /// <summary>True once answered; the nested loop ends with that frame.</summary>
    bool Finished { get; }

    /// <summary>Once a frame: reads <see cref="Input"/>.</summary>
    void Update();

    /// <summary>Draws over the picture that the window showed before.</summary>
    void Draw();

    /// <summary>Answers in the player's place, by a button's name or with a text; false when that is no answer here.</summary>
    bool Answer(string answer);

    /// <summary>The window is being closed: take the answer that changes least.</summary>
    void Cancel();
}
