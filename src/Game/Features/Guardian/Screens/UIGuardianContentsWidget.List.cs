using DB.game;

namespace Game;

// The player's guardians, beside the tab.
public abstract partial class UIGuardianContentsWidget
{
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
