using DB.game;

namespace Game;

// What the tab shares with the page.
public abstract partial class UIGuardianContentsWidget
{
    /// <summary>The tab needs the room where guardians are looked at.</summary>
    public virtual bool CoversStage => false;

    /// <summary>While something is asked for and shown, nobody leaves, and the list gives nothing away.</summary>
    protected void HoldPage(bool isHeld)
    {
        if (guardianScene.Live() is not { } page) return;
        page.isBackLocked = isHeld;
        page.SetSkipUpdateInfo(isHeld);
        if (!isHeld) page.OnUpdateGuardianInfo([]);
    }

    /// <summary>Shows the player's guardians beside the tab.</summary>
    /// <param name="choose">Told who was pressed, unless the player only wants to look.</param>
    protected void ShowList(Action<t_guardian> choose, Func<t_guardian, bool> isDimmed)
    {
        var list = guardianScene!.guardianInvenList;
        list.CheckDimmedCallback = isDimmed;
        list.onClickCallback = slot =>
        {
            if (slot.guardianData is not { } guardian) return;
            if (IsGuardianInfoMode) list.ShowDetails(guardian);
            else choose(guardian);
        };
        list.ShowPanel();
    }
}
