/*
 * Holds the broad set of calls that other code makes on a character: states, queries, movement,
 * animation, target and screen. Most commands only call Unbuilt.Tell and leave the fields here as
 * they are, and many queries answer with a constant or null, so callers have to cope with null. A
 * few members carry real data, such as the body, the target, the animator speed and the boss flag
 * from the server's record.
 */
using System.Numerics;
using MultiGame;

namespace Game;

public partial class Commander
{
    /// <summary>
    /// Null until OnCreate has spawned the body and again after DestroySceneObject or Destroy, so
    /// callers test it, as SetScale does.
    /// </summary>
    public virtual ActorObject? GetActorObject() => _actorObject;

    public virtual int GetCharacterID() => _characterID;

    public virtual bool GetTransformState() => false;

    public virtual void InitPlayerController(PlayerController pc) => PlayerController = pc;

    public virtual void SetAuthority(bool isAuthority) => Unbuilt.Tell();

    /// <summary>
    /// Checks the index against zero and nothing else: 0 gives false, 12 gives true, and so does a
    /// negative number. No table is consulted.
    /// </summary>
    public bool SettingCharacter(int tableIDX) => tableIDX != 0;

    // States

    public T AddQXComponent<T>() where T : QXComponent, new() => throw new NotSupportedException();

    /// <summary>
    /// The return type promises a component, so callers have no null to test for; the call ends in
    /// NotSupportedException before anything is added. The Find methods below answer null instead.
    /// </summary>
    public T AddAndRunQXComponent<T>() where T : QXComponent, new() => throw new NotSupportedException();

    /// <summary>
    /// The answer is null for any kind asked for. Callers chain with ?., as OnCameraShakeTimePower
    /// does for AttackUpdateProcess.
    /// </summary>
    public T? FindQXComponent<T>() where T : QXComponent => null;

    /// <summary>The component of this kind if it runs.</summary>
    public T? FindQXComponentInStack<T>() where T : QXComponent => null;

    public void RemoveQXComponent<T>() where T : QXComponent => Unbuilt.Tell();

    public void Process<T>() where T : QXComponent => Unbuilt.Tell();

    public void Process(QXComponent component) => Unbuilt.Tell();

    public void ExitProcess<T>() where T : QXComponent => Unbuilt.Tell();

    public void ActiveProcess<T>(bool isActive) where T : QXComponent => Unbuilt.Tell();

    /// <summary>
    /// False for whatever index is asked, so a caller that waits for a state here does not see it
    /// come.
    /// </summary>
    public bool IsOnState(int stateIndex) => false;

    /// <summary>
    /// A constant: the argument given to EnableCommander does not enter into it.
    /// </summary>
    public bool IsEnableCommander() => true;

    public void EnableCommander(bool enable) => Unbuilt.Tell();

    public virtual void OnSetState(object[] args) => Unbuilt.Tell();

    public bool IsRevive() => false;

    public void FinalizeForIngame() => Unbuilt.Tell();

    public void FinalizeForGameOver() => Unbuilt.Tell();

    public void OnDeath() => Unbuilt.Tell();

    public void OnDisappear() => Unbuilt.Tell();

    public void DestroySceneObject() => Unbuilt.Tell();

    // Queries

    public CharacterRootPart? Part => null;

    /// <summary>The animation of the body.</summary>
    public CharacterAnimation? Anim => null;

    public float Mass => 1;

    public float Weight => 1;

    /// <summary>
    /// The pattern fails on a null record, so this can be asked before OnCreate has set _peerInfo
    /// and then gives false.
    /// </summary>
    public bool IsBoss => _peerInfo is NetMonster { is_boss: true };

    /// <summary>
    /// Both must hold: the object is of class Monster and its record carries the boss flag. IsBoss
    /// looks at the record alone.
    /// </summary>
    public bool IsBossCommander() => this is Monster && IsBoss;

    /// <summary>
    /// Hides the inherited method instead of overriding it, so a call through a base-class
    /// reference runs the base version. It goes by class, where OnSetState looks at _objectType.
    /// </summary>
    public new bool IsPlayer() => this is Player;

    /// <summary>
    /// On false, callers such as the camera zoom, radial blur and light events return without
    /// showing anything.
    /// </summary>
    public bool IsMyPlayerCommander() => false;

    /// <summary>
    /// UpdateAnimatorSpeed copies this into AnimatorSpeed during attack and skill motions.
    /// </summary>
    public float AttackMotionSpeed => 1;

    public float MovingMotionSpeed => 1;

    /// <summary>
    /// UpdateAnimatorSpeed writes it in each frame without pause, so a value set from elsewhere
    /// lasts only until the next one.
    /// </summary>
    public float AnimatorSpeed { get; set; } = 1;

    public CommanderStatistic? PlayerStatistic => null;

    public Transform? GetEffectAnchor(EffectInfo effectInfo, bool isTarget) => null;

    /// <summary>
    /// OnFocusAnchor reaches the root through Live() and ?., so null means the camera simply keeps
    /// its focus.
    /// </summary>
    public QXCameraAnchorRoot? GetCameraAnchorRoot() => null;

    /// <summary>How far it is between the edges of two characters.</summary>
    public float GetDistanceCommander(Commander? target) => float.MaxValue;

    public int GetLayer() => 0;

    /// <summary>
    /// Refuses any position and rotation, so a caller that asks before it moves finds no valid
    /// place.
    /// </summary>
    public bool IsValidNavPosition(Vector3 pos, float rotY) => false;

    /// <summary>Whether this client tells the server when the attacker hits this character.</summary>
    public bool IsSendCharacterDamage(Commander? attacker) => false;

    // Movement

    public void SetPositionDirect(Vector3 position) => Unbuilt.Tell();

    public virtual void SetEulerAnglesDirect(Vector3 eulerAngles) => Unbuilt.Tell();

    public virtual void SetRotationDirect(Quaternion rotation) => Unbuilt.Tell();

    public virtual void SetScaleDirect(Vector3 scale) => Unbuilt.Tell();

    public void SetLocalPosition(float posY) => Unbuilt.Tell();

    public virtual void LookAtTarget(Commander? target) => Unbuilt.Tell();

    public void Teleport(Transform destination) => Unbuilt.Tell();

    /// <summary>
    /// Passes the step to the listeners of OnAnimationMove, position change first. With no listener
    /// the event is null and ?. lets the step go.
    /// </summary>
    public void UpdateDelta(Vector3 deltaPosition, Quaternion deltaRotation) => OnAnimationMove?.Invoke(deltaPosition, deltaRotation);

    public void AnimatorMove(Vector3 deltaPos, Quaternion deltaRot) => Unbuilt.Tell();

    public void ResetDelta() => Unbuilt.Tell();

    // Body and animation

    public void OnAnimStateChange(int stateFullHash, int stateHash, float normalizedTime) => Unbuilt.Tell();

    public void ResetMotionStates() => Unbuilt.Tell();

    public void UpdateGameObjectLayer() => Unbuilt.Tell();

    public void UpdateEquipParts() => Unbuilt.Tell();

    public void UpdateEquipParts(List<DB.game.t_equip_item> equipItems, List<DB.game.t_costume_equip_item> costumes) => Unbuilt.Tell();

    public void UpdateEquipItemList(List<DB.game.t_equip_item> equipItems) => Unbuilt.Tell();

    public void UpdateCostume(List<DB.game.t_costume_equip_item> costumes) => Unbuilt.Tell();

    public bool CheckAnim(bool isPassAuth) => false;

    public void SetActingAnim(int stateHash, float normalizedTime, bool isPassAuth) => Unbuilt.Tell();

    public void SetActingTrigger(int paramNameHash, bool isPassAuth) => Unbuilt.Tell();

    public void SetActingBool(int parameterHash, bool parameterValue, bool sendToNetworkImmediately, bool isPassAuth) => Unbuilt.Tell();

    public void SetActingInteger(int parameterHash, int parameterValue, bool sendToNetworkImmediately, bool isPassAuth) => Unbuilt.Tell();

    public void SetActingFloat(int parameterHash, float parameterValue, bool sendToNetworkImmediately, bool isPassAuth) => Unbuilt.Tell();

    public void SetResetActingTrigger(int paramNameHash) => Unbuilt.Tell();

    public void SetResetActingTrigger(List<int> paramNameHash) => Unbuilt.Tell();

    /// <summary>
    /// Lets any event through, whatever its content.
    /// </summary>
    public bool CheckAniEvent(AniEvent aniEvent) => true;

    /// <summary>
    /// Gives two answers: the returned kind, which is the _objectType that SpawnBody also uses, and
    /// the out flag, which is false for any caller.
    /// </summary>
    public eObjectType CheckSoundEvent(out bool isForceExcute)
    {
        isForceExcute = false;
        return _objectType;
    }

    public void OnAnimationEvent0String(AniEvent aniEvent) => Unbuilt.Tell();

    public void OnAnimationEvent1Int(AniEvent aniEvent) => Unbuilt.Tell();

    public void OnAnimationEvent1Float(AniEvent aniEvent) => Unbuilt.Tell();

    public void OnAnimationEvent1String(AniEvent aniEvent) => Unbuilt.Tell();

    public void InvokeEvent(string args) => Unbuilt.Tell();

    public virtual void VisibleSkin(bool enable) => Unbuilt.Tell();

    public void InterruptAnimState() => Unbuilt.Tell();

    // Target

    public Commander? TargetCharacter
    {
        get => targetCharacter;
        // Stores the reference and nothing more; turning towards the target and the target effect
        // are arguments of SetTargetCharacter. ShowIndicator reads the field itself, so a change
        // here moves the next mark.
        set => targetCharacter = value;
    }

    /// <summary>Whom the character hates most.</summary>
    public Commander? AggroTarget { get; set; }

    /// <summary>
    /// Independent of targetCharacter: it is false even while a target is set, so use
    /// TargetCharacter to learn whether there is one.
    /// </summary>
    public bool IsValidTarget => false;

    public void SetTargetCharacter(Commander? target, bool lookAt, bool attachedFx) => Unbuilt.Tell();

    /// <summary>
    /// A unit vector along the world's Z axis that ignores the character's facing: after a quarter
    /// turn it is still (0, 0, 1).
    /// </summary>
    public Vector3 GetAttackDirection() => Vector3.UnitZ;

    public void AttachTargetEffect(bool ourTeam) => Unbuilt.Tell();

    public void DetachTargetEffect() => Unbuilt.Tell();

    // Screens

    public bool IsRender { get; set; }

    public void CreateIngameHudUI() => Unbuilt.Tell();

    public void ShowHUD(bool show) => Unbuilt.Tell();

    public void ShowDisplayName(bool show) => Unbuilt.Tell();

    public void ShowHpGaugeUI(bool show) => Unbuilt.Tell();

    public void ShowRecoveryGauge(bool show) => Unbuilt.Tell();

    public void UpdateHudUI() => Unbuilt.Tell();

    public void DestroyHpGaugeUI() => Unbuilt.Tell();

    /// <summary>
    /// A second name for the same step; forwarding keeps both callers in line when DestroyHpGaugeUI
    /// changes.
    /// </summary>
    public void DestroyUI() => DestroyHpGaugeUI();

    public void AddScreenMessageText(InGameTextMsgType type, string text, float sustainTime, float blinkCycleTime, bool clearPrevTexts) => Unbuilt.Tell();

    public void AddProgressBar(float sustainTime) => Unbuilt.Tell();

    public void SavePointProgress(eTeamType teamType, float sustainTime) => Unbuilt.Tell();

    public void PlayIndicator(Skill skill, bool useDelay, bool useOverlap) => Unbuilt.Tell();

    /// <summary>
    /// False for any character, without looking at marks on the ground.
    /// </summary>
    public bool IsPlayingIndicator() => false;

    public void StopIndicator() => Unbuilt.Tell();
}
