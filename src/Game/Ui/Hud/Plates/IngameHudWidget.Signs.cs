using DB;
using Engine.UI;
using TBL.NPCTable;

namespace Game;

// Signs above the names: what the player's quests want of the character, and what it does for people.
public sealed partial class IngameHudWidget
{
    private const string Atlas = "AT_HUD";

    [Authored] private Image _imgQuest = null!;

    /// <summary>Marks what a quest tells the player to hunt.</summary>
    [Authored] private SceneObject _questObjectiveObj = null!;
    [Authored] private Transform npcIconRoot = null!;

    private SceneObject? objNpcIcon;

    /// <summary>The sign of a quest; its object is hidden while there is none.</summary>
    public Image? QuestImage => _imgQuest;

    /// <param name="state">A <see cref="QuestState"/>.</param>
    /// <param name="img">The sign's sprite.</param>
    public void SetQuestIcon(int state, string img)
    {
        ShowSign(state == (int)QuestState.None ? null : Global.UIManager.GetIconSpriteAtlas(Atlas, img, true));
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.MinimapQuestIconChanged, this);
    }

    public void SetEliteBuffIcon(bool isActive)
    {
        if (_imgQuest && _imgQuest.Owner.ActiveSelf != isActive) ShowSign(isActive ? Global.UIManager.GetIconSpriteAtlas(Atlas, "Icon_EliteBuff", true) : null);
    }

    private void HideQuestIcon() => ShowSign(null);

    private void ShowSign(Sprite? sign)
    {
        if (_imgQuest == null) return;
        if (sign) _imgQuest.Sprite = sign;
        _imgQuest.Owner.SetActive(sign != null);
    }

    private void UpdateQuest(Commander owner)
    {
        if (owner._objectType != MultiGame.eObjectType.MONSTER) return;
        ShowQuestMark(!owner.Battle.IsDeathState && CharacterBattle.IsWantedByQuest(owner.tableIDX));
    }

    private void ShowQuestMark(bool show)
    {
        if (Owner.Live() is { } owner) owner.isQuestTraget = show;
        _questObjectiveObj.Show(show);
    }

    private void LoadNpcIcon(NPC row)
    {
        if (npcIconRoot == null || objNpcIcon || string.IsNullOrEmpty(row.HeadFunctionPrefab)) return;
        objNpcIcon = UIManager.LoadAsset<SceneObject>($"FX_Prefabs/FX_HeadFunction/{row.HeadFunctionPrefab}", isBuiltIn: false)?.Copy(npcIconRoot);
    }

    private void HideNpcIcon()
    {
        EngineObject.DestroyNow(objNpcIcon);
        objNpcIcon = null;
    }
}
