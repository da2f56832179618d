/*
 * Handles death, removal and the end of play. Listen subscribes to the server's events and Ignore,
 * called from Destroy, undoes exactly that. Events tell of any character, so the handlers compare
 * the id with NetworkSceneId: another's death or removal only clears it from the AI's targets,
 * while the own death goes to Battle and may start a timer that ends in OnDeath. The two
 * finalizers quiet a character that stays in the world, whereas Destroy lets go of body, modules,
 * listeners and the level's entry.
 */
using MultiGame;

namespace Game;

// How a character falls and leaves.
public partial class Commander
{
    /// <summary>
    /// How long the fallen lie before OnDeath has them destroyed.
    /// </summary>
    private const float SecondsUntilRemoval = 5;

    /// <summary>The server changed somebody's state: the state, whose, and who did it.</summary>
    public virtual void OnSetState(object[] args)
    {
        // The casts fix the layout of the event: the state, then two int ids. Another type in
        // these places throws.
        if ((CharacterState)args[0] != CharacterState.Dead) return;
        var (fallen, attacker) = ((int)args[1], (int)args[2]);
        // With characters 7 and 9 present, the death of 7 reaches both: 7 goes on to Battle.Die, 9
        // merely drops 7 from its AI's targets.
        if (fallen != NetworkSceneId)
        {
            ForgetTarget(fallen);
            return;
        }
        Battle.Die(attacker);
        // In the game masters' yard one only tries things out.
        if (IsRevive() || IsBoss || IsMyPlayerCommander() && Global.GameManager.IngameSetting.WorldType == eWorldType.BattleTest) return;
        // Players who may rise, bosses and the own character in a BattleTest world have returned
        // above, so their bodies stay. The method is passed by name; nameof keeps the string right
        // when OnDeath is renamed.
        CallLater(nameof(OnDeath), SecondsUntilRemoval);
        if (_objectType != eObjectType.PLAYER) Part.Live()?.StartDeathEffect();
    }

    /// <summary>Somebody was removed: who, and whether at once.</summary>
    public void OnRemove(object[] args)
    {
        if ((int)args[0] != NetworkSceneId) ForgetTarget((int)args[0]);
    }

    public void OnMessageProcLEAVEACTOR(object[] args) => OnRemove(args);

    /// <summary>The room has a new owner, whom mercenaries follow, and those who came along without their players.</summary>
    public void OnRoomOwnerChange(object[] args)
    {
        if (!IsMercenary && _peerInfo is not NetPlayer { is_bot: true }) return;
        // If the new owner cannot be found, the former leader stays in HireCharacter and is handed
        // to the AI below.
        if (Global.ObjectManager.FindByNID<Commander>((int)args[0]) is { } leader) HireCharacter = leader;
        if (AiController) AiController.Leader = HireCharacter;
    }

    /// <summary>Whether somebody who fell here may rise again.</summary>
    public bool IsRevive() => _objectType == eObjectType.PLAYER && Global.GameManager.IngameSetting.World.AllowsRising;

    public void OnDeath() => Global.ObjectManager.Destroy(this, true);

    public void OnDisappear()
    {
        Log.Info("Character::OnDisappear. sceneID = " + NetworkSceneId);
        // Only hides the body and halts the AI. Modules and listeners stay, so server events are
        // still handled.
        _actorObject.Live()?.EnableDisplay(false);
        if (AiController) AiController.SetBehavior(false);
    }

    /// <summary>The play ends; the character stays for what comes after.</summary>
    public void FinalizeForIngame()
    {
        foreach (var module in CharacterModules) module.FinalizeForIngame();
        // Authority and target are given up here but not in FinalizeForGameOver, which switches
        // the PlayerController off instead.
        Stat.HasAuthority = false;
        DestroyHpGaugeUI();
        SetTargetCharacter(null, false, false);
        if (AiController) AiController.SetBehavior(false);
    }

    public void FinalizeForGameOver()
    {
        foreach (var module in CharacterModules) module.FinalizeForGameOver();
        DestroyHpGaugeUI();
        if (GetComponent<PlayerController>() is { } controller) controller.Enabled = false;
        if (AiController) AiController.SetBehavior(false);
    }

    /// <summary>Takes the body away and leaves the character.</summary>
    public void DestroySceneObject()
    {
        if (_actorObject) Global.ObjectManager.Destroy(_actorObject, true);
        // Clearing the field lets a later Destroy skip TakeOff for a body that is already gone.
        _actorObject = null;
    }

    public override void Destroy()
    {
        base.Destroy();
        DetachTargetEffect();
        stateMgr.OnDestroy();
        if (DeathCutscenePlayCoroutine is not null) Global.StopRoutine(DeathCutscenePlayCoroutine);
        DeathCutscenePlayCoroutine = null;
        DestroyHpGaugeUI();
        if (_actorObject) TakeOff(_actorObject);
        _actorObject = null;
        foreach (var module in CharacterModules) module.Destroy();
        // The frame loops run over this list, so emptying it keeps them from calling destroyed
        // modules.
        CharacterModules.Clear();
        Ignore();
        Level.Instance.Live()?.CommanderMgr.Live()?.Del(this);
    }

    private void ForgetTarget(int networkSceneId)
    {
        // Characters without an AI controller keep no target list, so there is nothing to clear.
        if (AiController) AiController.RemoveTargetCharacterList(networkSceneId);
    }

    private void Listen()
    {
        Global.EventTriggerManager.AddListener(OnSetState, QXEventTriggerType.SetState);
        Global.EventTriggerManager.AddListener(OnRemove, QXEventTriggerType.Remove);
        Global.EventTriggerManager.AddListener(OnRoomOwnerChange, QXEventTriggerType.RoomOwnerChange);
    }

    private void Ignore()
    {
        // Each pair of method and trigger must match one in Listen. A listener left behind would
        // keep a destroyed character reachable and called.
        Global.EventTriggerManager.DetachListener(OnSetState, QXEventTriggerType.SetState);
        Global.EventTriggerManager.DetachListener(OnRemove, QXEventTriggerType.Remove);
        Global.EventTriggerManager.DetachListener(OnRoomOwnerChange, QXEventTriggerType.RoomOwnerChange);
    }
}
