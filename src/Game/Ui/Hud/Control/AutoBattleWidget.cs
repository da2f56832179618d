using Engine.UI;

namespace Game;

/// <summary>
/// Lets the character fight by itself, with strokes alone or with its skills, too. While it walks somewhere by itself, the same button ends
/// that. Shows which of it is the case.
/// </summary>
public partial class AutoBattleWidget : UIComponent
{
    private const int RepeatsByItself = 17000040;

    // One for each mode.
    [Authored] private SceneObject autoBattleObj = null!;
    [Authored] private SceneObject manualSkillObj = null!;
    [Authored] private SceneObject autoSkillObj = null!;
    [Authored] private SceneObject autoMoveObj = null!;
    [Authored] private SceneObject autoQuestObj = null!;

    /// <summary>Does the same.</summary>
    [Authored] private Key _key;

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    /// <summary>The next way to play. Runs that follow each other by themselves have only one.</summary>
    public void OnChangeAutoBattleState()
    {
        if (Ingame.World.IsRepeating)
        {
            Ingame.AutoBattleMode = eAutoModeType.AutoSkill;
            Global.UIManager.OpenMsgPopup(RepeatsByItself);
            return;
        }
        switch (Ingame.AutoBattleMode)
        {
            case eAutoModeType.None:
                Ingame.AutoBattleMode = eAutoModeType.ManualSkill;
                break;
            case eAutoModeType.ManualSkill:
                Ingame.AutoBattleMode = eAutoModeType.AutoSkill;
                break;
            case eAutoModeType.AutoSkill:
                Ingame.AutoBattleMode = eAutoModeType.None;
                break;
            default:
                // Who only stopped gathering would begin again at once.
                var gathers = Global.AutoInteractManager.IsGathering;
                Global.AutoMoveManager.StopAutoMove();
                if (gathers) Ingame.AutoBattleMode = eAutoModeType.ManualSkill;
                // A mode whose walk has ended without it would keep the button from everything else.
                if (!Ingame.IsAutoBattleMode() && !Global.AutoMoveManager.IsAutoMove) Ingame.AutoBattleMode = eAutoModeType.None;
                break;
        }
    }

    /// <summary>Shows the mode, and lets the character act by it.</summary>
    public void ChangeAutoBattleState()
    {
        var mode = Ingame.AutoBattleMode;
        autoBattleObj.SetActive(mode == eAutoModeType.None);
        manualSkillObj.SetActive(mode == eAutoModeType.ManualSkill);
        autoSkillObj.SetActive(mode == eAutoModeType.AutoSkill);
        autoMoveObj.SetActive(mode == eAutoModeType.AutoMove);
        autoQuestObj.SetActive(mode == eAutoModeType.AutoQuest);
        if (OwnPlayer.Current is not { } player) return;
        player.Battle.ResetAutoSkillIndex();
        player.AiController.Live()?.SetAutoControl(mode);
    }

    protected override void OnEnabled()
    {
        Listen(true);
        ChangeAutoBattleState();
    }

    protected override void OnDisabled() => Listen(false);

    protected override void OnFrame()
    {
        if (_key != Key.None && Input.WentDown(_key) && Global.UIManager.IsWorldInFront) OnChangeAutoBattleState();
    }

    private void Listen(bool on) => Global.EventTriggerManager?.Hear(on, QXEventTriggerType.PlayerAutoChanged, OnPlayerAutoChanged);

    private void OnPlayerAutoChanged(object[] args) => ChangeAutoBattleState();
}
