/*
 * Swaps the player's visible body for a guardian's and back. GuardianBeginTransform stops what the
 * old body was doing, puts on TransformActor, hides _actorObject and starts a routine that adds
 * the effects later; GuardianEndTransform goes back to the own body, and DeactiveTransform calls
 * it early and drops the buff as well. While TransformActor is set, GetTransformState is true and
 * GetActorObject prefers that body. BeginFury and EndFury add what concerns the own player:
 * camera, colours and auto skill.
 */
using System.Collections;
using System.Numerics;
using MultiGame;
using TBL.PathInfoTable;
using TransformRow = TBL.GuardianTransform.GuardianTransform;

namespace Game;

// The player as its guardian: another body with attacks of its own, for as long as the guardian's skill lasts.
public partial class Player
{
    private const float SecondsOfPause = 0.5f;
    private const float SecondsUntilEffects = 0.1f;
    private const string FuryColours = "LookUpTables/LUT_Fury";

    /// <summary>On the other body of a fully enchanted guardian.</summary>
    private readonly List<RecycleObject> _transformEnchantEffects = [];

    public void GuardianBeginTransform(int transformID, bool useTAttack)
    {
        Battle.ResetHasFindAttackTargets();
        Battle.StopAttackDirecting();
        Battle.ClearCurrentUsingSkills();
        // Only the body that fell can tell that it has got up.
        ExitProcess<QXCharActionKnockback>();
        Movement.StopMoving();
        Anim?.SetAnimatorTrigger(CharacterAnimatorHash.Change);
        // Stays locked while the bodies change; SettleBody unlocks it near the end, so a return in
        // between would leave it locked.
        Anim?.LockAnimator();

        // A transformation may still be running, and CreateTransformActor overwrites
        // TransformActor without taking the old body off.
        DestroyTransformActor();
        CreateTransformActor(transformID);
        UpdateForceHide();
        Battle.InitializeBareHandAttackColliders();
        Battle.InitializeAttackInfos();
        InterruptAnimState();
        InteractActionEnd(false);
        StopActions();
        if (AiController) AiController.pauseTime = SecondsOfPause;
        // Comes after StopActions, which ends running attacks and asks for idle, so that this
        // first attack is not stopped with them.
        if (useTAttack) Anim?.BaseAnimator.Live()?.FadeInSeconds(CharacterAnimatorHash.TAttack, 0);
        _actorObject.Show(false);
        if (IsMyPlayerCommander()) BeginFury(transformID);
        StartRoutine(GuardianPostTransform(SecondsUntilEffects, useTAttack));
        SettleBody();
        // The handler of the option event, called by hand because the body has changed though no
        // option has.
        OnChangeEnvironmentSetting([]);
    }

    public void GuardianEndTransform()
    {
        // Enchant effects and buff anchors must leave the guardian's body while the player still
        // wears it, hence before DestroyTransformActor.
        ReleaseEnchantEffects();
        if (_actorObject)
            foreach (var (_, buff) in Battle.BuffList) buff.ResetEffectAnchor(_actorObject);
        DestroyTransformActor();
        UpdateForceHide();
        OnChangeEnvironmentSetting([]);
        InterruptAnimState();
        Battle.StopAttack(forceExit: true);
        ExitProcess<QXCharActionDodge>();
        ExitProcess<QXCharActionKnockback>();
        StopActions();
        if (_actorObject)
        {
            _actorObject.Owner.SetActive(true);
            // Who was thrown off the arena stays gone.
            _actorObject.VisibleSkin(IsEnableCommander());
        }
        if (IsMyPlayerCommander()) EndFury();
        SettleBody();
        Battle.InitializeAttackInfos();
        Battle.SetLowPriorityBuffAction();
        // The body that was seen falling is gone.
        if (Battle.IsDeathState) Anim?.PlayAnimState(CharacterAnimatorHash.StandDeath, 0);
    }

    /// <summary>Ends the guardian's skill before its time.</summary>
    public void DeactiveTransform()
    {
        if (GetTransformState())
        {
            GuardianEndTransform();
            if (IsMyPlayerCommander())
            {
                Controls?.UseGuardianTransform(characterClass, characterPosture, -1, false);
                Controls?.ChangeSkillButtons(PlayerController.Live()?.Skills, characterPosture, false);
                Level.Instance.Live()?.GetNetworkMgr<BattleNetworkManager>().Live()?.SendAirBorneHeight(this, 0);
            }
        }
        // Runs without a transformation too, so that a buff goes even when no other body is worn.
        RemoveGuardianBuff();
    }

    /// <summary>
    /// Expects the former body to be off already. The id is kept before the tables are asked: if
    /// either row is missing or nothing spawns, TransformActor stays null and GetTransformState
    /// false, though TransformCharID holds the new id.
    /// </summary>
    public void CreateTransformActor(int transformID)
    {
        TransformCharID = transformID;
        if (!TransformRow.Map_.TryGetValue(transformID, out var row)) return;
        if (!CharacterPath.Map_.TryGetValue(row.TransformResourcePathID, out var path)) return;
        TransformActor = Global.CharacterManager.SpawnActorObject(
            NetworkSceneId, eObjectType.SUMMON, eObjectLayer.Friend, row.TransformResourcePathID, null, path.InGameControllerPath,
            useOptimize: false, partsLoadAsync: true);
        if (TransformActor == null) return;
        Wear(TransformActor);
        if (TransformActor._partsModule.Live() is { } part) part.UpdateRenderCuller = true;
    }

    /// <summary>
    /// Clears the field even if the object is already destroyed, since GetTransformState compares
    /// it with null. TransformCharID stays, because EndFury still finds its row by it.
    /// </summary>
    public void DestroyTransformActor()
    {
        if (TransformActor) TakeOff(TransformActor);
        TransformActor = null;
    }

    /// <summary>Colours the own player's picture with fury.</summary>
    public void SetFuryHDRCamera(bool isFury)
    {
        if (CameraMan?.HDROutput.Live() is not { } output) return;
        if (isFury) output.StartColorGradingTemporaryChange(0.5f, Assets.Load<Texture>(FuryColours));
        else output.StopColorGradingTemporaryChange(1);
    }

    /// <summary>Decorates the new body once its first attack is over.</summary>
    private IEnumerator GuardianPostTransform(float delay, bool useTAttack)
    {
        // Without useTAttack the effects come after 0.1 seconds. With it, the state is then
        // checked every frame, so an attack that ends after 2 seconds holds them back that long.
        yield return Wait.Seconds(delay);
        while (useTAttack && IsOnState(QXComponent.AttackState)) yield return null;
        // The routine of an earlier transformation may have added its effects already; clearing
        // first leaves one set.
        ReleaseEnchantEffects();
        if (IsGuardialEnchantMax()) AddEnchantEffects();
        if (!IsMyPlayerCommander()) yield break;
        Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick).Live()?.SetQuestAction();
        if (Global.AutoInteractManager.IsAutoCollect) Global.AutoInteractManager.FindAndMoveToProp();
    }

    private void AddEnchantEffects()
    {
        // The wait in GuardianPostTransform can outlast the transformation, so the body may be
        // gone by now.
        if (TransformActor == null || !TransformRow.Map_.TryGetValue(TransformCharID, out var row)) return;
        // Anchors and paths share an index: with None at 0 and a real anchor at 1, only path 1 is
        // loaded. A path is needed wherever the anchor is not None.
        for (var i = 0; i < row.TransformAnchorType.Length; i++)
        {
            if (row.TransformAnchorType[i] == eTransformAnchorType.None) continue;
            var template = Global.AssetBundleManager.LoadAssetByKey<SceneObject>(row.MaxEnchantResourcePath[i]);
            var anchor = TransformActor.FindTransformAnchor(row.TransformAnchorType[i]);
            if (Global.RecycleManager.GetInstance(template, anchor, activate: true) is not { } effect) continue;
            // A recycled effect may still have the place, turn and size of its last use.
            effect.Transform.SetLocal(Vector3.Zero, Quaternion.Identity, Vector3.One);
            _transformEnchantEffects.Add(effect);
        }
    }

    private void ReleaseEnchantEffects()
    {
        foreach (var effect in _transformEnchantEffects)
            if (effect) effect.Destroy(isImmediately: true);
        _transformEnchantEffects.Clear();
    }

    private void StopActions()
    {
        ExitProcess<NewAttackProcess>();
        ExitProcess<SkillProcess>();
        ExitProcess<ChargingSkillProcess>();
        ExitProcess<DamageProcess>();
        Battle.StopAllActions(Battle.verifyingSkill, gotoIdle: true, skillCancel: true);
    }

    /// <summary>Begins anew with the body that is shown now.</summary>
    private void SettleBody()
    {
        Battle.ResetAnchors();
        Battle.FinalizeAttackInfos();
        // Attacks cut off with the old body must not count for the new one.
        Battle.AttackMotionStateRefCount = 0;
        ResetMotionStates();
        Anim?.UnlockAnimator();
        Movement.ResetSpeed();
    }

    private void BeginFury(int transformID)
    {
        LookAtSelf();
        SetFuryHDRCamera(true);
        // EndFury removes this again through TransformCharID, so both must find the same row.
        if (TransformRow.Map_.TryGetValue(transformID, out var row)) AttackInfoHelper.Add(this, row.AttackID);
        Controls?.autoSkillViewer.Live()?.StopAutoSkill();
    }

    private void EndFury()
    {
        LookAtSelf();
        SetFuryHDRCamera(false);
        Battle.ResetAutoSkillIndex();
        if (AiController) AiController.pauseTime = SecondsOfPause;
        if (TransformRow.Map_.TryGetValue(TransformCharID, out var row)) AttackInfoHelper.Remove(this, row.AttackID);
        // BeginFury stopped the auto skill; it resumes only if the player's mode still asks for
        // it.
        if (Global.GameManager.IngameSetting.AutoBattleMode == eAutoModeType.AutoSkill) Controls?.autoSkillViewer.Live()?.TryAutoSkill();
    }

    /// <summary>
    /// Passes the player, not the body, so it has to run after TransformActor was set or cleared.
    /// </summary>
    private void LookAtSelf() => Game<BaseGameManager>()?.FollowCamera?.OnBodyChanged(this);
}
