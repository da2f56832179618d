/*
 * Builds a character in steps: sizes its colliders from the model's table row, takes place, team
 * and authority from the server's data, sets up the movement and battle modules, and hangs the
 * visible body under the character. The steps share fields, so their order matters.
 * InitializeCharacterController finds its row by _pathID and moves the character to the origin, so
 * SetupCharacter has to place it afterwards. SetupCharacter also settles Stat.HasAuthority, which
 * Wear copies into the animation of the body.
 */
using System.Numerics;
using AI;
using MultiGame;
using TBL.PathInfoTable;

namespace Game;

// The steps of a character's creation.
public partial class Commander
{
    /// <summary>Puts the new body under the character and listens to it.</summary>
    public void InitActorObject()
    {
        IsLoadedComplete = true;
        // The body must already be in _actorObject. Wear only resets its local position, so the
        // scale is set separately below.
        Wear(_actorObject!);
        // The tables gave the size before there was a body.
        _actorObject!.TF.LocalScale = new Vector3(ScaleFactor);
        if (Anim is { } animation) animation.ScaleFactor = ScaleFactor;
        _actorObject.SetEffectDistanceCheck(true);
    }

    /// <summary>Gives the character the size and weight of its model.</summary>
    public void InitializeCharacterController()
    {
        BodyCollider = GetComponent<BodyCollider>();
        Collider = GetComponent<CapsuleCollider>();
        // Without a row the method stops here: the two colliders are already looked up, but
        // nothing is sized, the position is not reset and the controller is not marked as loaded.
        if (!CharacterPath.Map_.TryGetValue(_pathID, out var row))
        {
            Log.Error("케릭터 패스 테이블의 정보를 구할수 없음.");
            return;
        }
        if (BodyCollider)
        {
            BodyCollider.InitializeForIngame(row.Mass);
            // A weight class outside these three keeps the value the collider already has.
            BodyCollider.Weight = row.Weight switch
            {
                eCharacterWeight.Light => 0.85f,
                eCharacterWeight.Normal => 1,
                eCharacterWeight.Heavy => 1.15f,
                _ => BodyCollider.Weight,
            };
        }
        if (CommanderController)
        {
            CommanderController.SetCapsuleDimensions(row.Radius, row.Height, row.Height * 0.5f, row.OffsetX, row.OffsetZ);
            // GetDistanceCommander subtracts this radius times ScaleFactor: centres 5 apart with
            // radii 1.5 and 0.5 at scale 1 leave a distance of 3.
            Radius = row.Radius;
        }
        else if (Collider)
        {
            Collider.Center = new Vector3(row.OffsetX, row.OffsetY, row.OffsetZ);
            Collider.Height = row.Height * 0.5f;
            Collider.Radius = row.Radius;
        }
        // Clears the place and turn; run after SetupCharacter, this would throw away the server's
        // position.
        SetPositionAndRotation(Vector3.Zero, Quaternion.Identity);
        if (CommanderController) CommanderController.IsLoaded = true;
    }

    /// <summary>Takes over place, team, strength and who drives the character.</summary>
    public void SetupCharacter()
    {
        var peer = _peerInfo!;
        SetPosition(peer.position);
        if (CommanderController) CommanderController.SetPosition(peer.position, isInitPosition: true);
        SetEulerAngles(new Vector3(0, peer.radY * Rotation.Degrees, 0));
        (characterTeam, _objectType, _characterID) = (peer.team_type, peer.type, peer.tblID);
        if (IsBoss && Game<BattleGameManager>() is { } battle)
        {
            battle.EnemyBossCharacter = this;
            battle.OnBossAppear();
        }
        // Needs _objectType from the assignment above, since the kind decides who drives the
        // character.
        SetupAuthority(peer);
        AiController = GetComponent<AIController>();
        if (AiController)
        {
            AiController.owner = this;
            AiController.Initialize();
        }
        Game<BaseGameManager>()?.InitCharacter(this);
        if (Global.Instance.OnlyIngameTestMode) return;
        if (!IsNPC) FollowServer();
        // Work that was queued on the peer waits until the character is set up, and the list is
        // emptied so that no job runs twice. In the test mode the return above leaves the queue
        // untouched.
        foreach (var job in peer.CreateCharacterJobList) job();
        peer.CreateCharacterJobList.Clear();
    }

    /// <summary>
    /// Call it once: a second call would list both modules again, and every loop over them would
    /// then visit them twice.
    /// </summary>
    public void SettingModule()
    {
        CharacterModules.Add(Movement);
        CharacterModules.Add(Battle);
        foreach (var module in CharacterModules) module.SetOwner(this);
    }

    /// <summary>Sets the modules up for a table row; false when one of them refuses.</summary>
    public bool SettingCharacter(int tableIDX) => CharacterModules.TrueForAll(module => module.SettingModule(tableIDX));

    /// <summary>
    /// Each module finishes both steps before the next one starts, so Battle finds Movement ready,
    /// but not the other way round.
    /// </summary>
    public void InitLinkSceneObject()
    {
        foreach (var module in CharacterModules)
        {
            module.Initialize();
            module.InitLinkSceneObject();
        }
    }

    /// <summary>Shows a body as this character's, whose movements it then hears.</summary>
    protected void Wear(ActorObject body)
    {
        body.TF.SetParent(TF, keepWorld: false);
        body.TF.LocalPosition = Vector3.Zero;
        body.AnimStateChangeCallBack += OnAnimStateChange;
        if (body.GetAnimEvent() is { } events)
        {
            events.MoveEvent += Movement.OnAnimatorMove;
            events.AniEvent1Int += OnAnimationEvent1Int;
            events.AniEvent1Float += OnAnimationEvent1Float;
            events.AniEvent0String += OnAnimationEvent0String;
            events.AniEvent1String += OnAnimationEvent1String;
        }
        if (body._animationModule.Live() is not { } animation) return;
        animation.checkAniEvent = CheckAniEvent;
        animation.checkSoundEvent = CheckSoundEvent;
        // A copy, not a link: if the authority changes later, the animation has to be told again.
        animation.HasAuthority = Stat.HasAuthority;
    }

    /// <summary>Ends a body at once; nothing of it reaches the character any more.</summary>
    protected void TakeOff(ActorObject body)
    {
        // The listeners go first, so that detaching and destroying the body cannot call back into
        // the character.
        body.AnimStateChangeCallBack -= OnAnimStateChange;
        if (body.GetAnimEvent() is { } events) events.ClearEvent();
        body.TF.SetParent(null);
        Global.ObjectManager.Destroy(body, true);
    }

    /// <summary>
    /// Gives null when there is no live level or no live manager of that type, so callers can skip
    /// the step.
    /// </summary>
    protected static T? Game<T>() where T : BaseGameManager => Level.Instance.Live()?.GetGameMgr<T>().Live();

    /// <summary>Decides whether this client drives the character, and how much it can bear.</summary>
    private void SetupAuthority(NetCharacter peer)
    {
        var own = OwnPlayer.Current;
        // False while there is no own player. If the own scene id is 12, only peers that name 12
        // as their authority are driven here.
        var isDriven = own && peer.authority_network_scene_id == own.NetworkSceneId;
        switch (_objectType)
        {
            case eObjectType.MONSTER or eObjectType.SUMMON or eObjectType.MERCENARY:
                Stat.HasAuthority = isDriven;
                Stat.AddProperties(eStatType.Max_Hp, peer.MaxHealthPoint, false, StatCategory.Base);
                break;
            // Has to stand before the plain PLAYER case, which would otherwise take the own player
            // too.
            case eObjectType.PLAYER when IsOwn(peer):
                Stat.HasAuthority = true;
                break;
            case eObjectType.PLAYER:
                // Somebody else's player is driven here only if it is a bot assigned to this
                // client. Its maximum health is set directly in Battle instead of being added as a
                // stat.
                Stat.HasAuthority = peer.is_bot && isDriven;
                Battle.MaxHealthPointSync = true;
                Battle.MaxHealthPoint = peer.MaxHealthPoint;
                break;
            case eObjectType.NPC:
                Stat.HasAuthority = true;
                Stat.AddProperties(eStatType.Max_Hp, 1, false, StatCategory.Base);
                // Each client drives its own copy of an NPC, so the peer is rewritten to name the
                // own player, in line with the authority set above.
                if (own) peer.authority_network_scene_id = own.NetworkSceneId;
                break;
        }
    }

    private void FollowServer()
    {
        NetworkSceneObject = Owner.AddComponent<NetworkSceneObject>();
        NetworkSceneObject.Initialize(this);
        NetworkSceneObject.InitializeState(NetworkSceneType.Transform);
        NetworkSceneObject.SetNeedToSendNetworkInfo(NetworkSceneType.Transform, true);
    }
}
