/*
 * Binds the own side's characters to a fixed number of gauge rows and slides the panel open and
 * shut. UpdateGuildMemberState rebuilds the rows as a whole from the network peers; it runs at the
 * start, when the board is enabled and when a player is added or removed. Sliding only swaps the
 * two buttons and plays a tween, and leaves the rows alone.
 */
using Engine.Tweens;
using Engine.UI;
using MultiGame;

namespace Game;

// How those of the own side are, on a panel that can be pushed aside.
public sealed partial class UIGuildMineWarWidget
{
    [Authored] private Button _guildSlideOpenBtn = null!;
    [Authored] private Button _guildSlideCloseBtn = null!;
    [Authored] private TweenAnchoredPosition _guildSlideTween = null!;
    [Authored] private Rect _guildMemberStateList = null!;

    public void OnClick_OpenGuildSlide() => Slide(isOpen: true);

    public void OnClick_CloseGuildSlide() => Slide(isOpen: false);

    /// <summary>One gauge for each player of the own side, as many as there are.</summary>
    public void UpdateGuildMemberState()
    {
        var shown = 0;
        if (OwnPlayer.Current is { } own && Level.Instance.Live() is { } level)
        {
            foreach (var peer in level.GetNetworkMgr<BaseNetworkManager>()?.Peers ?? [])
            {
                // Players beyond the last row get no gauge.
                if (shown == _guildMemberStateList.Transform.ChildCount) break;
                if (peer is not NetPlayer player || player.team_type != own.characterTeam
                    || level.CommanderMgr.Live()?.FindCommanderByUID(player.CharacterUID).Live() is not { } character) continue;
                // The count rises only for players who get a row, so the rows fill without gaps.
                var row = _guildMemberStateList.Transform.GetChild(shown++).Owner;
                row.SetActive(true);
                row.GetComponentInChildren<CompanionHpGaugeWidget>(includeInactive: true)!.TargetCharacter = character;
            }
        }
        // Begins where the filling stopped: with 5 rows and 3 players, rows 3 and 4 are hidden.
        // Without an own player or a level all are.
        for (; shown < _guildMemberStateList.Transform.ChildCount; shown++) _guildMemberStateList.Transform.GetChild(shown).Owner.SetActive(false);
    }

    private void InitGuildSlide()
    {
        _guildSlideOpenBtn.Offer(true, OnClick_OpenGuildSlide);
        _guildSlideCloseBtn.Offer(false, OnClick_CloseGuildSlide);
    }

    private void Slide(bool isOpen)
    {
        _guildSlideOpenBtn.Show(!isOpen);
        _guildSlideCloseBtn.Show(isOpen);
        _guildSlideTween.Play(isOpen ? PlayDirection.Forward : PlayDirection.Reverse);
    }

    private void PlayerJoinOrRemoveHandler(object[] evt) => UpdateGuildMemberState();
}
