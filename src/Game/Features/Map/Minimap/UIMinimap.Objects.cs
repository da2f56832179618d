/*
 * Puts icons on the map for characters, props, portals and the gates of a mine war. For the live
 * area, InitializeCurrentObject walks the network's peers and props once, and the creation events
 * add what comes later; for a designed area, InitializeLevelDesignObject reads spawners and
 * portals instead and places fixed icons. Characters go through UpdateIconSprite and props through
 * AddProp, and these choose type, name and sprite for CreateNewIconObject. The event handlers draw
 * nothing unless _isLive is set, and the portal lookups need the _portalInfos that Show fills
 * beforehand.
 */
using MultiGame;
using TBL.GuardianRun;
using TBL.GuildTable;
using TBL.NPCTable;
using TBL.PropTable;
using UIExtension;

namespace Game;

// Which objects of the world get which icon.
public sealed partial class UIMinimap
{
    private const string WantedThing = "Icon_Quest_Use";

    /// <summary>Shows a character by its present side and name.</summary>
    public void UpdateIconSprite(Commander? commander_)
    {
        if (!_isLive || commander_ == null) return;
        // The old icon goes first, so a repeated call replaces it instead of stacking a second
        // one. A character that matches no case below, such as an NPC without a table row, ends up
        // with none.
        DestroyNow(FindIcon(commander_)?.Owner);
        switch (commander_._objectType)
        {
            case eObjectType.PLAYER: CreateNewIconObject(commander_.Transform, TypeOfPlayer(commander_), commander_.DisplayName ?? ""); break;
            case eObjectType.MONSTER or eObjectType.SUMMON: AddMonster(commander_); break;
            case eObjectType.GUARDIAN_RUNNER: AddRunner(commander_); break;
            case eObjectType.NPC when NPC.Map_.TryGetValue(commander_.tableIDX, out var row):
                ShowQuestSign(CreateNewIconObject(commander_.Transform, IconType.NPC, TextExtension.GetText(row.Name), row.MapIconName));
                break;
        }
        // Initialize leaves an icon unmarked, so the selected character's mark has to be put back
        // after each replacement.
        if (commander_ == _selected) SetSelected(commander_);
    }

    /// <summary>The sprite that lets a hostile player look like a monster, where players do not fight in teams; else empty.</summary>
    public static string _GetOtherPCIconSpriteName(Commander commander_) =>
        commander_.Stat.Kind == EPlayerKind.Enemy && Ingame.World.HidesRivals ? "Icon_Map_Mob" : "";

    /// <summary>
    /// With no own player the right side is null, so a character that has a team counts as not
    /// one's own.
    /// </summary>
    internal static bool IsOfOwnTeam(Commander character) => character.characterTeam == OwnPlayer.Current?.characterTeam;

    private void InitializeCurrentObject()
    {
        // The pattern wants at least one peer; with an empty list the props and the war gates
        // below are skipped too.
        if (Level.Instance.BaseNetworkMgr.Live() is not { Peers: [_, ..] peers } network) return;
        foreach (var peer in peers)
            if (peer is not null) UpdateIconSprite(Global.ObjectManager.FindByNID<Commander>(peer.networkSceneID));
        foreach (var thing in network.NetworkObjects)
            if (thing is NetPropObject { type: eObjectType.PROP } && Global.ObjectManager.FindByNID<QXProp>(thing.networkSceneID) is { } prop) AddProp(prop);
        // The start event is not awaited when the map opens in the middle of a war. An empty array
        // will do, since the handler reads nothing from it.
        if (GuildManager.MineWarInfo._isInMineWar) OnGuildMineWarStart([]);
    }

    private void InitializeLevelDesignObject()
    {
        foreach (var person in Design.GetSpawnerList(_worldType, _zoneId, _levelType, eObjectType.NPC))
            if (NPC.Map_.TryGetValue(person._tblID, out var row))
                CreateNewIconObject(person._position, IconType.NPC, TextExtension.GetText(row.Name), row.MapIconName);
        // A portal is left out unless it has a target zone above 0, a prop row and a place name.
        // The target goes into the icon, where Move needs it to walk there.
        foreach (var portal in _portalInfos)
            if (portal._operateLoadScene is { _zoneID: > 0 } way && Prop.Map_.TryGetValue(portal._spawner._tblID, out var row) && PlaceNames.Behind(way) is { } name)
                CreateNewIconObject(portal._spawner._position, IconType.Prop, name, row.MapIconName, way._zoneID, way._worldType);
    }

    /// <summary>
    /// Anything but a Commander turns into null, which UpdateIconSprite ignores along with calls
    /// while the map is not live.
    /// </summary>
    private void OnCharacterCreated(object[] evt) => UpdateIconSprite(evt[0] as Commander);

    /// <summary>
    /// A QXInteractProp is a QXProp as well, so its test must come first, or it would be added
    /// without its old icon being removed.
    /// </summary>
    private void OnPropCreated(object[] evt)
    {
        if (!_isLive) return;
        // One that a quest asks for has told of itself already.
        if (evt is [QXInteractProp thing, ..]) ShowAnew(thing);
        else if (evt is [QXProp prop, ..]) AddProp(prop);
    }

    /// <summary>The attackers of a mine arrive at gate 1, its defenders at gate 0.</summary>
    private void OnGuildMineWarStart(object[] evt)
    {
        if (!_isLive) return;
        foreach (var gate in (int[])[1, 0])
        {
            // Reads as (gate == 1) == attacking. For an attacker gate 1 gives true == true, our
            // side, and gate 0 false == true, the enemy's; for a defender both turn round.
            var type = gate == 1 == GuildManager.MineWarInfo._isInAttack ? IconType.OurTeamSpawnPos : IconType.EnemyTeamSpawnPos;
            Design.GetSpawnPostion(_worldType, _zoneId, gate, out var place);
            // The sprite's name is built from the enum member, as in Icon_Map_OurTeamSpawnPos, so
            // renaming the member asks for another sprite.
            CreateNewIconObject(place, type, "", $"Icon_Map_{type}");
        }
    }

    private static IconType TypeOfPlayer(Commander player) => player.IsMyPlayerCommander() ? IconType.PC : Ingame.World.IconOf(player);

    private void AddMonster(Commander monster)
    {
        if (!TBL.MonsterTable.Monster.Map_.TryGetValue(monster.tableIDX, out var row)) return;
        var name = TextExtension.GetText(row.Name);
        // In a mine the side decides the icon, not the monster's row. The icon's own recolouring
        // during a mine war relies on these two elite types.
        if (Ingame.WorldType == eWorldType.Guild && GuildZone.Map_.GetValueOrDefault(Ingame.IngameID) is { ZoneType: eGuildZoneType.Mine })
            CreateNewIconObject(monster.Transform, IsOfOwnTeam(monster) ? IconType.OurGuildElite : IconType.EnemyGuildElite, name);
        else
            CreateNewIconObject(monster.Transform, IconType.Monster, name, row.MapIconName);
    }

    private void AddRunner(Commander runner)
    {
        // A runner missing from the sequence yields null, which becomes an empty name.
        var number = Array.Find(GuardianRunSequence.Array_, row => row.GuardianID == runner.tableIDX)?.EntryNumber;
        var sprite = TBL.Guardian.Guardian.Map_.GetValueOrDefault(runner.tableIDX)?.IconResourcePath ?? "";
        var icon = CreateNewIconObject(runner.Transform, IconType.GuardianRunner, $"{number}", sprite);
        if (icon && runner is GuardianRunner racing) icon.SetColor(racing.GetLaneNumberColor());
    }

    /// <summary>A quest asks for the thing now, or no more.</summary>
    private void ShowAnew(QXInteractProp thing)
    {
        // Must precede AddProp, which reads IsWanted afresh and may decide on no icon at all.
        DestroyNow(IconsOf(IconType.Prop).Find(icon => icon.Follows(thing))?.Owner);
        AddProp(thing);
    }

    private void AddProp(QXProp prop)
    {
        var row = Prop.Map_.GetValueOrDefault(prop.tableIDX);
        var sprite = prop is QXInteractProp { IsWanted: true } ? WantedThing : row?.MapIconName;
        // Only an empty name hides the prop. A null one, as when the table has no row, passes and
        // becomes "" in Add, which keeps the template's sprite. A wanted prop never stops here.
        if (sprite is "") return;
        var portal = _portalInfos.Find(portal => portal._spawner._networkSceneID == prop.NetworkSceneId);
        // Order matters: a UI prop that leads to a dungeon must be caught before the last case,
        // which would leave it nameless. It gets the place's name but no target zone. A listed
        // portal with no scene to load still gets a nameless icon.
        switch (prop, portal?._operateLoadScene)
        {
            case (QXPortalProp, { } way): Add(PlaceNames.Behind(way), way._zoneID, way._worldType); break;
            case (QXOpenUIProp, { _zoneID: > 0, _worldType: eWorldType.Dungeon } way): Add(PlaceNames.Behind(way)); break;
            case (QXPortalProp, null) when portal is not null:
            case (QXInteractProp or QXDestroyProp or QXAbilityProp or QXOpenUIProp, _): Add(""); break;
        }

        void Add(string? name, int targetZoneId = -1, eWorldType worldType = eWorldType.NONE) =>
            CreateNewIconObject(prop.Transform, IconType.Prop, name ?? "", sprite ?? "", targetZoneId, worldType);
    }
}
