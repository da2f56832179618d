/*
 * Shows the cards of both crews before an honor battle, then switches to its start. SetPlayers
 * comes first and fills both sides through Fill, which gets the ranks from the ladder rows of
 * PVPHonorGameManager by way of RankOf. ReadyCountGame then swaps the ready animator for the start
 * one.
 */
namespace Game;

/// <summary>Both crews before the battle, and the moment in which it begins.</summary>
public sealed partial class UIPVPHonorLineUpWidget : UIHUD
{
    /// <summary>The own side.</summary>
    [Authored] private UIUserInfoWidget[] redPlayers = null!;
    [Authored] private UIUserInfoWidget[] bluePlayers = null!;
    [Authored] private SceneObject objFx = null!;
    [Authored] private SceneObject readyAnimator = null!;
    [Authored] private SceneObject startAnimator = null!;

    public void SetPlayers(List<Player> redPeers, List<Player> bluePeers)
    {
        Fill(redPlayers, redPeers);
        Fill(bluePlayers, bluePeers);
        readyAnimator.SetActive(true);
        startAnimator.SetActive(false);
        // One player alone gets no effect: 1 + 0 hides it, 1 + 1 shows it.
        objFx.SetActive(redPeers.Count + bluePeers.Count > 1);
    }

    public void ReadyCountGame()
    {
        readyAnimator.SetActive(false);
        startAnimator.SetActive(true);
    }

    private static void Fill(UIUserInfoWidget[] cards, List<Player> players)
    {
        for (var i = 0; i < cards.Length; i++)
        {
            // Cards beyond the list are hidden and keep their old character; players beyond the
            // last card are not shown.
            cards[i].Owner.SetActive(i < players.Count);
            if (i >= players.Count) continue;
            cards[i].TargetCharacter = players[i];
            cards[i].SetRank(UIPVPCrimsonBattleScene.GetRankText(RankOf(cards[i].TargetPeer?.CharacterUID ?? 0)));
        }
    }

    private static int RankOf(CharacterUid uid)
    {
        var rank = PVPHonorGameManager.characterUidWithLadderPoints.Find(row => row.character_uid == uid).rank;
        // Ranks count from 1, so 0 or less becomes NoRank.
        return rank < 1 ? RankManager.NoRank : rank;
    }
}
