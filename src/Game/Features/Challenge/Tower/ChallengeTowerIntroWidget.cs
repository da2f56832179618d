/*
 * Announces the coming tower level and closes itself after a while. The game manager opens it and
 * calls SetIntroData, which reads the level from that manager and starts the clock. OnUpdate runs
 * the clock until OnCloseIntroScene stops it and closes the widget. Once closed, it has the
 * manager bring up the brief HUD.
 */
using Engine.UI;

namespace Game;

/// <summary>Says which room comes, who waits there and what it pays.</summary>
public sealed partial class ChallengeTowerIntroWidget : UIWidget
{
    [Authored] private TextGraphic roomName_Txt = null!;
    [Authored] private TextGraphic handicap_Txt = null!;
    [Authored] private Image rewardCostIcon_Img = null!;
    [Authored] private TextGraphic rewardCostValue_Txt = null!;
    [Authored] private Image rewardItemIcon_Img = null!;
    [Authored] private TextGraphic rewardItemValue_Txt = null!;
    [Authored] private Image monsterIcon = null!;
    [Authored] private TextGraphic monsterName = null!;
    [Authored] private float timer = 3;

    private float curTime;
    /// <summary>
    /// The clock runs only while this is Open, so OnUpdate cannot ask for a second close while the
    /// first is under way.
    /// </summary>
    private eOpenState _isOpenState;

    public enum eOpenState
    {
        Close = 0,
        Open = 1,
    }

    private static ChallengeTowerGameManager? Tower => Level.Instance.Live()?.GetGameMgr<ChallengeTowerGameManager>();

    public void SetIntroData()
    {
        if (Tower is not { } tower) return;
        (curTime, _isOpenState) = (0, eOpenState.Open);
        roomName_Txt.Text = TowerTexts.RoomOf(tower.CurrentArea, tower.CurrentFloor);
        handicap_Txt.Text = string.Join("\n", tower.HandicapList.Select(TowerTexts.Describe));
        TowerTexts.Show(rewardCostIcon_Img, rewardCostValue_Txt, rewardItemIcon_Img, rewardItemValue_Txt, tower.BaseReward, tower.RewardMultiply);
        // Only the first kind is shown, though the level may have several; an empty list gives id
        // 0.
        TowerTexts.ShowMonster(monsterIcon, monsterName, tower.MonsterList.FirstOrDefault());
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        // With a timer of 3 and frames of half a second, the sixth frame closes it.
        if (_isOpenState == eOpenState.Open && (curTime += deltaTime) >= timer) OnCloseIntroScene();
    }

    public void OnCloseIntroScene()
    {
        (curTime, _isOpenState) = (0, eOpenState.Close);
        OnClose(true);
    }

    /// <summary>Also for who looks elsewhere meanwhile, which closes it before its time.</summary>
    protected override void OnCloseComplete()
    {
        base.OnCloseComplete();
        Tower?.OnRefreshBriefHud();
    }
}
