/*
 * Shows one place of the crew in the lobby of the honor battle. Init empties it, StartFinding
 * switches a free place between looking and not looking, and SetPlayer fills it. EnableMatching
 * then turns the filled place to its look for a complete crew. Whether the place is free hangs on
 * _peerInfo alone.
 */
using Engine.UI;
using MultiGame;
using TBL.PlayerTable;
using UIExtension;
using RankedPlayer = DB.game.ranking.t_pvp_honor_ranking;

namespace Game;

/// <summary>A place of the own crew while a battle is looked for: free, looking, or somebody with all that speaks for him.</summary>
public sealed partial class PVPHonorCharacterSlot : Component
{
    private const int StreakText = 40000086, RecordText = 40000088, LastHighRank = 4;

    /// <summary>Shown as long as nobody is there.</summary>
    [Authored] private SceneObject[] linkOnSelectPlayerOff = null!;
    [Authored] private SceneObject linkPreMatching = null!;

    /// <summary>The crew is complete.</summary>
    [Authored] private SceneObject linkMatching = null!;
    [Authored] private SceneObject linkPreMatchingRank1 = null!;
    [Authored] private SceneObject linkMatchingRank1 = null!;
    [Authored] private SceneObject linkNotFound = null!;
    [Authored] private SceneObject linkLoading = null!;
    [Authored] private Graphic[] linkGradeBg = null!;
    [Authored] private Image[] linkClassIcon = null!;
    [Authored] private TextGraphic linkName = null!;
    [Authored] private TextGraphic linkLevel = null!;
    [Authored] private TextGraphic linkRank = null!;
    [Authored] private TextGraphic linkSweepVictory = null!;
    [Authored] private TextGraphic linkRecord = null!;
    [Authored] private TextGraphic linkScore = null!;
    [Authored] private TextGraphic linkBattlePower = null!;

    /// <summary>By rank, the best first; the last one is everybody else's.</summary>
    [Authored] private Color[] linkBGColors = null!;
    [Authored] private Color[] linkTextColors = null!;

    /// <summary>
    /// Null while the place is free. Once it is set, StartFinding leaves the place alone until Init
    /// runs again.
    /// </summary>
    private NetPlayer? _peerInfo;

    public void Init()
    {
        // Cleared before StartFinding below, which would otherwise return early and leave the old
        // marks.
        _peerInfo = null;
        linkOnSelectPlayerOff.Show(true);
        linkPreMatching.SetActive(false);
        linkMatching.SetActive(false);
        StartFinding(false);
    }

    public void StartFinding(bool isFinding)
    {
        if (_peerInfo is not null) return;
        linkLoading.SetActive(isFinding);
        linkNotFound.SetActive(!isFinding);
    }

    /// <param name="honorRanking">His row of the ladder; of who was just matched only rank and points are known.</param>
    public void SetPlayer(NetPlayer peerInfo, RankedPlayer? honorRanking)
    {
        _peerInfo = peerInfo;
        linkOnSelectPlayerOff.Show(false);
        linkPreMatching.SetActive(true);
        linkMatching.SetActive(false);
        // Found by character id in the list that the search fills; it has to be filled before
        // matched players are set.
        var matched = PVPHonorGameManager.characterUidWithLadderPoints.Find(row => row.character_uid == peerInfo.CharacterUID);
        // His own ladder row wins over the matched one. A rank of 0 or less counts as no rank.
        var rank = (honorRanking?.rank ?? matched.rank) is > 0 and var known ? known : RankManager.NoRank;
        foreach (var ground in linkGradeBg) ground.Color = Of(linkBGColors, rank);
        // The class is found by its number in tblID; without a match the icon is null.
        var icon = Array.Find(Character.Array_, row => (int)row.ClassType == peerInfo.tblID) is { } type ? Global.UIManager.GetIconSprite(type.ClassSmallIcon, true) : null;
        foreach (var image in linkClassIcon) image.ShowSprite(icon);
        linkName.Text = Engine.Text.Markup.Plain(peerInfo.Name);
        linkLevel.Text = peerInfo.level.ToString();
        linkRank.Text = UIPVPCrimsonBattleScene.GetRankText(rank);
        linkScore.Text = (honorRanking?.ladder_point ?? matched.ladder_point).ToString();
        linkRank.Color = linkScore.Color = Of(linkTextColors, rank);
        linkSweepVictory.Text = TextExtension.GetText(StreakText, honorRanking?.continued_win_count ?? 0);
        // Battles played are the sum of the three results: 10 won, 2 drawn and 3 lost give 15
        // played and 10 won. Without a ladder row both are 0.
        linkRecord.Text = TextExtension.GetText(RecordText, honorRanking is null ? 0 : honorRanking.win_count + honorRanking.draw_count + honorRanking.lose_count, honorRanking?.win_count ?? 0);
        linkBattlePower.Text = $"{peerInfo.CharacterInfo?.BattlePower ?? 0:n0}";
        // Ranks up to 4 get the mark. It is set for both looks at once, since EnableMatching swaps
        // the two without looking at the rank again.
        linkPreMatchingRank1.SetActive(rank <= LastHighRank);
        linkMatchingRank1.SetActive(rank <= LastHighRank);
    }

    public void EnableMatching()
    {
        linkPreMatching.SetActive(false);
        linkMatching.SetActive(true);
    }

    /// <summary>
    /// With five colors, rank 1 takes index 0, rank 4 index 3, and rank 5 or 60 index 4. The array
    /// needs at least one color, as Math.Clamp throws when its upper bound is below the lower one.
    /// </summary>
    private static Color Of(Color[] byRank, int rank) => byRank[Math.Clamp(rank - 1, 0, byRank.Length - 1)];
}
