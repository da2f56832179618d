namespace Game;

/// <summary>A battle of players, for a fixed time on one of a few grounds.</summary>
internal abstract class DuelWorld(eWorldType type) : WorldKind(type)
{
    public override bool IsDuel => true;

    public override bool HidesRivals => false;

    /// <summary>The id is the area's already.</summary>
    public override int? FindLevel(int id, int level) => TBL.GameModeTable.GameMode.Map_.GetValueOrDefault(id)?.ScenePathID;

    /// <summary>The page knows what is at stake.</summary>
    public override void AskToLeave(UIShortcutWidget menu) => Global.GameManager.IngameSetting.IngamePage.Live()?.OnBackButton();

    public override UIMinimap.IconType IconOf(Commander player) => ByTeam(player);
}
