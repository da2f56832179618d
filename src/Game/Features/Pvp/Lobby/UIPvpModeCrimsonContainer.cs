/*
 * Supplies the shared mode card with the lobby, mode, entry limit and maintenance check of the
 * crimson duel; without a base row the limit is 0.
 */
namespace Game;

/// <summary>The card of the crimson duel.</summary>
public sealed partial class UIPvpModeCrimsonContainer : UIPvpModeContainer
{
    protected override string Lobby => nameof(UIPVPCrimsonBattleScene);

    protected override ePVPType Mode => ePVPType.CrimsonBattle;

    protected override int MostEntries => TBL.PvpCrimsonBattle.BaseValue.Array_.FirstOrDefault()?.MaxPVPCost ?? 0;

    protected override bool IsOpenNow() => UIPVPCrimsonBattleScene.CheckMaintenance(null);
}
