using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>A list with tabs; each tab has its own kind of entry and remembers how far it was scrolled. Nothing opens it as it is.</summary>
public partial class UIListPopup : UIPopup
{
    private const int NoTab = -1;

    [Authored] protected ScrollView linkScrollRect = null!;
    [Authored] protected SceneObject linkContentRoot = null!;
    [Authored] protected SceneObject[] contentPrefab = [];
    private readonly List<List<SceneObject>> ListObjects = [];
    private readonly List<Vector2> ListScrollPos = [];
    private int selectedIndex = NoTab;

    /// <summary>Empties all tabs.</summary>
    public void Clear()
    {
        foreach (var entries in ListObjects)
        {
            foreach (var entry in entries) EngineObject.DestroyNow(entry);
            entries.Clear();
        }
    }

    /// <summary>Shows the entries of a tab; false when it is shown already.</summary>
    /// <param name="isScrollSet">Takes the tab to where it was left.</param>
    public virtual bool SelectTab(int index, bool isScrollSet)
    {
        if (index == selectedIndex || ListObjects.Count == 0) return false;
        if (selectedIndex != NoTab && isScrollSet && linkScrollRect) ListScrollPos[selectedIndex] = linkScrollRect.NormalizedPosition;
        selectedIndex = Math.Clamp(index, 0, ListObjects.Count - 1);
        for (var tab = 0; tab < ListObjects.Count; tab++)
            foreach (var entry in ListObjects[tab]) entry.SetActive(tab == selectedIndex);
        if (isScrollSet && linkScrollRect)
        {
            // The list has another height now.
            Canvas.UpdateAll();
            linkScrollRect.NormalizedPosition = ListScrollPos[selectedIndex];
        }
        return true;
    }

    /// <summary>Adds an entry to the shown tab.</summary>
    public T? AddObject<T>() where T : Component
    {
        if ((uint)selectedIndex >= (uint)contentPrefab.Length || linkContentRoot == null) return null;
        var entry = contentPrefab[selectedIndex].Copy(linkContentRoot.Transform);
        if (entry.GetComponent<T>() is { } component)
        {
            entry.SetActive(true);
            ListObjects[selectedIndex].Add(entry);
            return component;
        }
        Log.Error("UIListPopup.AddObject is wrong Content Prefab.");
        EngineObject.Destroy(entry);
        return null;
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Clear();
        foreach (var _ in contentPrefab)
        {
            ListObjects.Add([]);
            ListScrollPos.Add(Vector2.One);
        }
    }
}
