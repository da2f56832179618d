using System.Numerics;
using MultiGame;
using GamePlay = Game.EnvironmentSettingManager.GamePlay;

namespace Game;

// How a buff looks on its character.
public partial class Buff
{
    /// <summary>Effects end nearer to the camera than bodies do.</summary>
    private const float EffectDistanceRatio = 0.8f;

    /// <summary>The sustain effects that are shown. Each may end by itself and serve somebody else by then.</summary>
    private readonly List<EventObject> _buffSustainEffects = [];

    public void CreateBuffStartEffects()
    {
        if (IsShown() && !IsShownByGroup()) Show(Info.buffStartEffects, isKept: false);
    }

    public void CreateBuffSustainEffects()
    {
        if (Owner.Live() is not { Battle.ShowBuffEffect: true }) return;
        DestroySustainEffects();
        if (IsShown() && !IsShownByGroup()) Show(Info.buffSustainEffects, isKept: true);
    }

    public void CreateBuffBreakEffects()
    {
        DestroySustainEffects();
        if (IsShown()) Show(Info.buffBreakEffects, isKept: false);
    }

    public void DestroySustainEffects()
    {
        foreach (var effect in _buffSustainEffects) effect.End();
        _buffSustainEffects.Clear();
    }

    /// <summary>Moves the effects to another body.</summary>
    public void ResetEffectAnchor(ActorObject body)
    {
        if (Info.buffSustainEffects is not [var first, ..]) return;
        var anchor = body.FindEffectAnchor(first.effectAnchorType);
        foreach (var effect in _buffSustainEffects)
        {
            if (!effect.IsAlive) continue;
            var place = effect._recycleObject!.TF;
            place.SetParent(anchor, keepWorld: false);
            place.SetLocal(Vector3.Zero, Quaternion.Identity, place.LocalScale);
        }
    }

    /// <summary>What others do can be left out of the picture.</summary>
    public bool CheckEnvironmentSetting() =>
        Owner.Live() is not Player player || player.IsMyPlayerCommander()
        || Global.EnvironmentSettingManager.GetGamePlay(GamePlay.OtherUserEffect) == 1;

    /// <summary>What a boss does is seen from everywhere.</summary>
    private bool IsShown()
    {
        if (Owner.Live() is not { Battle.ShowBuffEffect: true } owner || owner._peerInfo?.SummonerType == eObjectType.PLAYER) return false;
        if (Info.caster.Live()?.IsBossCommander() == true) return true;
        return owner.GetActorObject() is { } body && body.IsInEffectDistance(EffectDistanceRatio) && CheckEnvironmentSetting();
    }

    /// <summary>An older buff of the group shows what they have in common.</summary>
    private bool IsShownByGroup()
    {
        if (!Info.useGroupInfo) return false;
        foreach (var (info, buff) in Owner!.Battle.BuffList)
        {
            if (buff == this) return false;
            if (info.buffGroupId == Info.buffGroupId) return true;
        }
        return false;
    }

    private void Show(List<EffectInfo> effects, bool isKept)
    {
        foreach (var info in effects)
        {
            if (info.effectResourcePath.Length == 0) continue;
            if (CreateEffectObject(Global.AssetBundleManager.LoadAssetByKey<SceneObject>(info.effectResourcePath), info) is not { } effect) continue;
            if (Owner!.GetActorObject() is { } body) effect.GetComponent<FxRoot>()?.SetFxCaster(body.Owner);
            if (isKept && effect.GetComponent<RecycleObject>() is { } pooled)
            {
                var kept = new EventObject();
                kept.Init("", pooled, destroyWhenAniFinish: true);
                _buffSustainEffects.Add(kept);
            }
            effect.SetActive(true);
        }
    }

    /// <summary>Puts an effect on who has the buff and points it at who cast it, or the other way round.</summary>
    private SceneObject? CreateEffectObject(SceneObject? resource, EffectInfo info)
    {
        var (from, to) = info.isTargetBased ? (Info.caster, Owner) : (Owner, Info.caster);
        if (resource == null || from.Live()?.GetEffectAnchor(info, isTarget: false) is not { } anchor) return null;
        var target = to.Live()?.GetEffectAnchor(info, isTarget: true);
        return Level.Instance.Live()?.EffectManager.Live()?.CreateEffectObject(resource, info, anchor, target, activate: false);
    }
}
