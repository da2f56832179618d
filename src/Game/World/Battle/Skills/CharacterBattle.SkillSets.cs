using DB;
using DB.game;
using MultiGame;

namespace Game;

// A character has a set of skills for each posture, and an order in which it uses them when it fights by itself.
public partial class CharacterBattle
{
    private const string poseChangeEffectPath = "FX_Guardian_Rim_Loop01";
    private const float SecondsOfPoseChange = 0.2f;

    private RecycleObject? poseChangeEffect;
    private float poseChangeRemainEffectTime = SecondsOfPoseChange;

    /// <summary>The skills of the automatic fight, in their order.</summary>
    public List<int> autoSkillList { get; } = [];

    /// <summary>Which of them comes next.</summary>
    public int autoSkillIndex;

    public bool IsRegisteredAutoSkill() => autoSkillList.Count > 0;

    /// <summary>−1 without one.</summary>
    public int GetCurrentAutoSkillID() => autoSkillIndex < autoSkillList.Count ? autoSkillList[autoSkillIndex] : -1;

    public void ResetAutoSkillIndex() => autoSkillIndex = 0;

    /// <summary>Takes the order that the player has chosen for worlds like this one. That of other players is not known.</summary>
    public void InitAutoSkillInfo()
    {
        if (_owner == null || !_owner.IsPlayer()) return;
        autoSkillList.Clear();
        var type = Global.GameManager.IngameSetting.TblGameMode?.IsPvpSkillSet == true ? eSkillAutoSetType.PVP : eSkillAutoSetType.PVE;
        if (FindAutoSets(_owner)?.Find(set => set.type == type) is { } chosen) autoSkillList.AddRange(chosen.id.Where(static id => id != 0));
        ResetAutoSkillIndex();
    }

    /// <summary>Changes the posture if the automatic fight begins with a skill of the other one.</summary>
    public void OnPlayeAutoChanged(object[] evt)
    {
        if (evt is not [eAutoModeType.AutoSkill, ..] || !IsRegisteredAutoSkill() || _owner == null || !_owner.IsMyPlayerCommander()) return;
        if (FindSkill(autoSkillList[0])?.Info._tblPlayerSkill is not { PostureType: not eCharacterPostureType.None and var posture }) return;
        if (posture != _owner.characterPosture && IsChangeSkillSet(_owner.characterPosture)) _owner.PlayerController.Live()?.ChangeSkillSet(posture);
    }

    /// <summary>Whether no skill of a posture cools down.</summary>
    public bool IsChangeSkillSet(eCharacterPostureType characterPosture)
    {
        foreach (var skill in skills)
            if (skill.Info._tblPlayerSkill?.PostureType == characterPosture && !skill.IsCoolTimeOver()) return false;
        return true;
    }

    public void SkillsetChange(eCharacterPostureType poseType)
    {
        if (_owner == null) return;
        _owner.characterPosture = poseType;
        CreatePoseChangeEffect();
    }

    public void CreatePoseChangeEffect()
    {
        if (poseChangeEffect || _owner == null) return;
        var template = Global.AssetBundleManager.LoadAssetByKey<SceneObject>(poseChangeEffectPath);
        poseChangeEffect = Global.RecycleManager.GetInstance(template, _owner.TF.Position, _owner.TF.WorldRotation, _owner.TF, activate: true);
        if (poseChangeEffect == null) return;
        poseChangeEffect.GetComponent<FxRoot>()?.SetFxCaster(_owner.GO);
    }

    public void UpdatePoseChangeEffect(float _delta)
    {
        if (poseChangeEffect == null) return;
        poseChangeRemainEffectTime -= _delta;
        if (poseChangeRemainEffectTime <= 0) DestroyPoseChangeEffect();
    }

    public void DestroyPoseChangeEffect()
    {
        if (poseChangeEffect) poseChangeEffect.Destroy(isImmediately: false);
        poseChangeEffect = null;
        poseChangeRemainEffectTime = SecondsOfPoseChange;
    }

    private static List<t_skill_auto_set_info>? FindAutoSets(Commander owner) =>
        owner._peerInfo is NetBot bot ? bot.skillAutoSetInfoList : owner.IsMyPlayerCommander() ? RecordHost.Player.skillAutoSetInfoList : null;
}
