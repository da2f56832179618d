namespace Game;

public sealed partial class ObjectManager
{
    /// <summary>Ends an object, at once if it asks for that and is not loading any more, else at the beginning of a frame.</summary>
    public void Destroy(QXObject? spObject, bool bInstantly)
    {
        if (spObject == null) Log.Error("삭제 하고자 하는 오브젝트가 null 입니다.");
        else if (!bInstantly || !spObject.Loaded) DestroyLater(spObject);
        else if (m_kContainer1.ContainsKey(spObject._id)) End(spObject);
    }

    public void Destroy(int id, bool bInstantly)
    {
        if (Find<QXObject>(id) is { } found) Destroy(found, bInstantly);
    }

    public void AddRemoveList(QXObject spObject) => m_kRemoveList.Add(spObject);

    /// <summary>Ends those that wait for it. Who still loads waits on.</summary>
    public void Cleanup()
    {
        if (m_kRemoveList.Count == 0) return;
        // Objects may take others with them, which then end in the same pass.
        for (var i = 0; i < m_kRemoveList.Count; i++)
        {
            var removed = m_kRemoveList[i];
            if (removed == null)
            {
                Log.Warning("cleanup error");
                m_kContainer1.Remove(removed!._id);
            }
            else if (removed.Loaded)
            {
                End(removed);
            }
        }
        m_kRemoveList.RemoveAll(static removed => removed == null);
    }

    /// <summary>Ends everything that lives in the world, also what still loads, and the film that shows it.</summary>
    public void AllDestroy()
    {
        foreach (var removed in m_kContainer1.Values.ToArray())
            if (removed) End(removed);
        m_kContainer1.Clear();
        m_kRemoveList.Clear();
        CutSceneTimeline.EndFilm();
    }

    /// <summary>Ends everything but a character and its body.</summary>
    public void AllDestroyWithoutPlayer(Commander playerObj)
    {
        var body = playerObj.GetActorObject();
        foreach (var removed in m_kContainer1.Values.ToArray())
            if (removed && removed != playerObj && removed != body) Destroy(removed, true);
    }

    /// <summary>Forgets all objects and templates.</summary>
    public void OnDestroy()
    {
        Cleanup();
        m_kContainer1.Clear();
        m_kContainer0.Clear();
    }

    private void DestroyLater(QXObject removed)
    {
        if (m_kRemoveList.Contains(removed)) return;
        removed.EnableUpdate(false);
        if (m_kContainer1.ContainsKey(removed._id)) AddRemoveList(removed);
        else Log.Error(removed._name + " 오브젝트를 찾을 수 없습니다");
    }

    /// <summary>The object leaves the registry first, so that its own end cannot end it a second time.</summary>
    private void End(QXObject removed)
    {
        if (!m_kContainer1.Remove(removed._id)) Log.Warning("삭제 실패!!");
        try
        {
            removed.Destroy();
        }
        catch (Exception error)
        {
            Log.Exception(error, removed);
        }
        EngineObject.DestroyNow(removed.GO);
    }
}
