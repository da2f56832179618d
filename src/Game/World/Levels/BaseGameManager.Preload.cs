/*
 * Loads controllers, bodies, effects and sounds before play needs them, and sets instances aside
 * for reuse. PreloadAsset gathers paths from the preload list and the tables, then loads the
 * templates and allocates instances of them. HasFights decides how much: without a battle, only
 * town controllers and footsteps are added to what the list and the monster row name. Without the
 * preload list nothing is loaded at all.
 */
using MultiGame;
using TBL.PathInfoTable;
using TBL.ReferenceMonsterTable;

namespace Game;

public partial class BaseGameManager
{
    /// <summary>So many effects of one kind are seen together, mostly.</summary>
    private const int AtOnce = 3;
    private const string PreloadList = "SpriteResources/ActorPreloadAsset";

    /// <summary>
    /// False also when there is no level, so the level must be in place before preloading for the
    /// battle assets to be included.
    /// </summary>
    private static bool HasFights => Level.Instance.Live() is { IsInBattle: true };

    /// <summary>Loads what the characters of this scene are made of, while the loading screen hides it.</summary>
    public void PreloadAsset()
    {
        if (Global.ResourceManager.LoadAsset<ActorPreloadAssetTable>(PreloadList, true) is not { } list)
        {
            Log.Info("ActorPreloadAsset이 없습니다.");
            return;
        }
        // Holds the paths from the preload list, while bodies holds those of the monsters, which
        // CharacterManager preloads instead.
        var paths = new HashSet<string>();
        var bodies = new HashSet<string>();
        foreach (var character in TBL.PlayerTable.Character.Array_)
        {
            LoadController(CharacterPath.Map_.GetValueOrDefault(character.Resource_Path_ID));
            Collect(eObjectType.PLAYER, character.index);
        }
        // Only the first row for this zone and level type counts, and an ID of 0 in it is an empty
        // slot.
        if (Array.Find(ReferenceTable.Array_, row => row.ZoneID == Ingame.IngameID && row.Level == Ingame.IngameLevelType) is { } monsters)
            foreach (var id in monsters.MonsterID)
                if (id != 0) PreloadMonster(id);
        foreach (var path in paths)
            Global.RecycleManager.Preload(LoadTemplate(path));
        // Joined only after the loop above, so that monster bodies do not go through
        // RecycleManager.Preload as well, yet everything is searched for movements below.
        bodies.UnionWith(paths);
        var moments = HasFights ? bodies.SelectMany(OfMovements) : [];
        // Names are made distinct before loading, so an effect that twenty attacks share is looked
        // up once. The second Distinct catches objects that both a table and a movement name,
        // which would otherwise get their instances twice; OfType drops templates that were not
        // found.
        foreach (var template in SoundsAndEffects().Distinct().Select(LoadTemplate).Concat(moments).OfType<SceneObject>().Distinct())
        {
            var isSound = template.GetComponent<RecycleObject>() is { _type: RecycleObjectType.SoundInstance };
            Global.RecycleManager.AllocateInstances(template, isSound ? SoundManager.MostAtOnce : AtOnce);
        }

        // The listed assets are collected even when the monster or its path has no row.
        void PreloadMonster(int id)
        {
            if (TBL.MonsterTable.Monster.Map_.TryGetValue(id, out var monster) && CharacterPath.Map_.TryGetValue(monster.Resource_Path_ID, out var path))
            {
                LoadController(path);
                Global.CharacterManager.Preload(path.Path_ID, path.Path);
                bodies.Add(path.Path);
            }
            Collect(eObjectType.MONSTER, id);
        }

        // Adds to the set that PreloadAsset walks through later, so it must run before that loop.
        // A character without an entry adds nothing.
        void Collect(eObjectType kind, int id) =>
            paths.UnionWith(list._preloadAssetData.Find(data => data.ObjectType == kind && data.ID == id)?.AssetPaths ?? []);
    }

    /// <summary>What tables name for steps and, where there is fighting, for blows: these come too often to be loaded when they are first needed.</summary>
    private static IEnumerable<string> SoundsAndEffects()
    {
        var names = FootstepPath.Array_.SelectMany(step => step.FootStepSoundPath.Append(step.FootStepFXPath));
        if (HasFights)
            names = names.Concat(TBL.HitSoundCombination.Cost.Array_.Select(blow => blow.HitSound))
                .Concat(TBL.PropTable.DestroyProp.Array_.Select(thing => thing.HitSound_path))
                .Concat(TBL.Skill.Attack.Array_.Select(attack => attack.HitFXResourceName))
                .Concat(TBL.AiInfoTable.DeathAttackInfo.Array_.Select(last => last.HitEffectResourcePath))
                .Concat(TBL.Skill.CycleHit.Array_.Select(whirl => whirl.EffectResourcePath))
                .Concat(TBL.Skill.TargetHit.Array_.Select(fall => fall.ApplyCollider))
                .Concat(TBL.Skill.Indicator.Array_.Select(warning => warning.EffectResourcePath))
                .Concat(TBL.EffectInfoTable.EffectInfo.Array_.Select(effect => effect.effectResourcePath));
        // Table cells may be empty, and an empty name must not reach the loader.
        return names.Where(name => name.Length > 0);
    }

    /// <summary>What the movements of a body start: swings, shots, spells.</summary>
    private static IEnumerable<SceneObject?> OfMovements(string body) =>
        LoadTemplate(body)?.GetComponentInChildren<ActorAnimEvent>(includeInactive: true)?.GetAnimTable()?
            .Where(static moment => moment.isAssetEventObject).Select(static moment => moment.eventObject) ?? [];

    /// <summary>
    /// May give none; OfMovements and the loop in PreloadAsset pass over it.
    /// </summary>
    private static SceneObject? LoadTemplate(string name) => Global.AssetBundleManager.LoadAssetByKey<SceneObject>(name).Live();

    /// <summary>
    /// The result is dropped, as the call serves only to have the controller loaded. A missing path
    /// or an empty name is skipped.
    /// </summary>
    private static void LoadController(CharacterPath? path)
    {
        var controller = HasFights ? path?.InGameControllerPath : path?.TownGameControllerPath;
        if (!string.IsNullOrEmpty(controller)) Global.AssetBundleManager.LoadAssetByKey<AnimationController>(controller);
    }
}
