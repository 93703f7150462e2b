namespace form;

/// <summary>An in-game window: its input and its drawing. There is one instance of each, in <see cref="WindowTable"/>, and it has
/// no fields that change: what it shows and where its cursor is lies in <see cref="GameForm"/>.</summary>
internal abstract class GameWindow
{
    /// <inheritdoc cref="SubForm.ReadingTime"/>
    protected const int ReadingTime = SubForm.ReadingTime;

    /// <summary>Asking for a pulse uses the press up: ask last in a condition, and never just to look.</summary>
    internal static Canvas Keys => Canvas.GetInstance();

    /// <summary>Whether the window answers the back key itself; otherwise the host closes it, and the menu bar with it.</summary>
    public virtual bool HandlesBack => false;

    /// <summary>Differs from page to page where buttons of one page lie in the place of others.</summary>
    public virtual int LayoutPage => 0;

    /// <summary>Whether select pays, hires or settles something here without asking, or closes what is shown only once. Whoever
    /// comes out of a talk has the time to read that first.</summary>
    public virtual bool ActsAtOnce => false;

    /// <summary>The back key, where no soft key says "back": a question takes its last answer.</summary>
    public virtual void TurnAway()
    {
    }

    /// <summary>One step of input. Touches have become keys and cursor values by now.</summary>
    public virtual void Update(SubForm host)
    {
    }

    /// <summary>One step of what moves; it follows the input, also in the frame in which the window opened.</summary>
    public virtual void Animate(SubForm host)
    {
    }

    /// <summary>Draws in the layout of 240 pixels, and registers what can be touched. Runs once after each update.</summary>
    public abstract void Draw(SubForm host, Graphics g);

    /// <summary>A touch has changed the host's selection or scroll position: the cursor follows.</summary>
    public virtual void FollowSelection(SubForm host) => ScrollList.Follow(host);

    /// <summary>Sees a touch first; false keeps it from the standard handling.</summary>
    public virtual bool OnTouch(SubForm host, TouchEvent e) => true;
}
