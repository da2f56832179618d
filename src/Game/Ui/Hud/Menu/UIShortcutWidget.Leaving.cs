namespace Game;

// The way out of the places that one leaves as a whole.
public partial class UIShortcutWidget
{
    /// <summary>Asks whether to leave this place, in the words of the world.</summary>
    public void SetReturnTownPopup() => Ingame.World.AskToLeave(this);

    /// <summary>Takes the character back to where it was before this place.</summary>
    public void OnExit() => Level.Instance.Live()?.BaseGameMgr.Live()?.OutgameTransition_RecentPlayZone();

    /// <summary>A button leads out.</summary>
    internal bool HasExit => Array.IndexOf(Entries, Exit) >= 0;

    /// <summary>Asks in a popup, whose number it gives. Who agrees leaves, unless there is more to do.</summary>
    internal int Ask(int question, Action? onYes = null) => Screens.OpenMsgPopup(question, null, onYes ?? OnExit);
}
