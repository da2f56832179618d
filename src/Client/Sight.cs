using System.Globalization;
using System.Numerics;
using DB;
using Engine;
using Engine.UI;
using Game;

namespace Client;

/// <summary>Looks for things as the player would: what is hidden, has faded or lies behind the loading screen is not there.</summary>
internal static class Sight
{
    /// <summary>Where something bears the name or shows the text: pixels of the window from the top left.</summary>
    public static Vector2? Find(string text) => FindObject(text, static _ => true) is { } found ? InWindow(PlaceOf(found)) : null;

    /// <summary>The same for the first that a press would reach; for none, what lies over the last.</summary>
    public static (Vector2? Place, string? Cover) FindInReach(string text)
    {
        string? cover = null;
        var found = FindObject(text, at => (cover = CoverOf(at)) is null);
        return (found is null ? null : InWindow(PlaceOf(found)), cover);
    }

    /// <summary>The x and z of a character and the camera's heading, or "none".</summary>
    public static string Whereabouts(string name)
    {
        var characters = Level.Instance.Live()?.CommanderMgr.Live()?.GetCommanders();
        if (characters?.Find(character => character.displayName == name) is not { } found || Camera.Main.Live() is not { } camera) return "none";
        var place = found.Transform.Position;
        return string.Create(CultureInfo.InvariantCulture, $"{place.X} {place.Z} {camera.Transform.EulerAngles.Y}");
    }

    /// <summary>How many of a name are there and alive.</summary>
    public static int CountLiving(string name) =>
        Level.Instance.Live()?.CommanderMgr.Live()?.GetCommanders().Count(character => character.displayName == name && !character.Battle.IsDeathState) ?? 0;

    /// <summary>
    /// Of the first quest, which is the story's if that goes on: its number, its task, how much of it is done and how much there is to do; the character's level and health in
    /// hundredths; "busy" while it walks or fights by itself. "none" when there is none.
    /// </summary>
    public static string Story()
    {
        if (RecordHost.Player.quest.MinBy(static quest => quest.tbl_quest?.QuestType) is not { tbl_questTask: { } task } quest) return "none";
        var isBusy = Global.AutoMoveManager.IsAutoMove || Global.AutoInteractManager.IsAutoCollect || Global.GameManager.IngameSetting.AutoBattleMode != eAutoModeType.None;
        var health = Level.Instance.Live()?.CommanderMgr.Live()?.m_spPlayer.Live()?.Battle is { } body ? 100f * body.HealthPoint / Math.Max(1, (int)body.MaxHealthPoint) : 100;
        return string.Create(CultureInfo.InvariantCulture,
            $"{quest.id} {task.TaskID} {quest.quantity} {task.ObjectiveQuantity} {RecordHost.Player.character.level} {health:0} {(isBusy ? "busy" : "idle")}");
    }

    private static Transform? FindObject(string text, Predicate<Transform> isMeant)
    {
        foreach (var scene in Scenes.Loaded.Append(Scenes.Surviving))
            foreach (var root in scene.RootObjects)
                if (Find(root, text, isMeant) is { } found) return found;
        return null;
    }

    private static Transform? Find(Transform at, string text, Predicate<Transform> isMeant)
    {
        if (!at.Owner.Active || at.GetComponent<Canvas>() is { Enabled: false }) return null;
        if (text.StartsWith(at.Name + ">", StringComparison.Ordinal)) text = text[(at.Name.Length + 1)..];
        var fits = at.Name == text || at.GetComponent<TextGraphic>() is { } shown && shown.Text.Contains(text);
        if (fits && !HasFaded(at) && !IsBehindLoadingScreen(at, PlaceOf(at)) && isMeant(at)) return at;
        foreach (var child in at.Children)
            if (Find(child, text, isMeant) is { } found) return found;
        return null;
    }

    /// <summary>What keeps a press from a thing; null when nothing does.</summary>
    private static string? CoverOf(Transform found)
    {
        List<SceneObject> hits = [];
        Host.Current.Pointer.FindHits(PlaceOf(found), hits);
        if (hits is not [var top, ..]) return null;
        // What hears no press itself is pressed for what lies beneath: the ground, or a list.
        var meant = found.GetComponentInParent<IPointerClick>() as Component;
        var pressed = top.GetComponentInParent<IPointerClick>() as Component;
        var isMeant = meant is null || pressed?.Transform.IsChildOf(meant.Transform) == true || pressed?.Transform.IsChildOf(found) == true;
        if (!isMeant || top.GetComponentInParent<LoadingProgress>()) return top.Name;
        return found.GetComponentInParent<Selectable>() is { IsInteractable: false } ? "its lock" : null;
    }

    private static bool HasFaded(Transform? at) =>
        at != null && at.GetComponent<CanvasGroup>() switch
        {
            { Enabled: true, Alpha: 0 } => true,
            { Enabled: true, IgnoresParents: true } => false,
            _ => HasFaded(at.Parent),
        };

    /// <summary>A message may lie above the loading screen: then its own canvas is met first.</summary>
    private static bool IsBehindLoadingScreen(Transform found, Vector2 place)
    {
        List<SceneObject> hits = [];
        Host.Current.Pointer.FindHits(place, hits);
        foreach (var hit in hits)
        {
            if (hit.GetComponentInParent<Canvas>() == found.GetComponentInParent<Canvas>()) return false;
            if (hit.GetComponentInParent<LoadingWidget>()) return true;
        }
        return false;
    }

    private static Vector2 InWindow(Vector2 place) => (place with { Y = Screen.Height - place.Y }) / Screen.FromWindow(Vector2.One);

    private static Vector2 PlaceOf(Transform found)
    {
        var camera = Camera.Main;
        var middle = found.Position;
        if (found is Rect rect)
        {
            camera = rect.GetComponentInParent<Canvas>()?.Root.Camera;
            middle = rect.ToWorld(new Vector3(rect.Center, 0));
        }
        var place = Rect.ToScreen(middle, camera);
        return new Vector2(place.X, place.Y);
    }
}
