using MultiGame;
using TBL.NPCTable;
using TBL.PathInfoTable;
using TBL.PlayerTable;

namespace Game;

public sealed partial class ObjectManager
{
    /// <summary>The first object of a kind, if it is of the class.</summary>
    public T? Find<T>(eObjectType type) where T : QXObject
    {
        foreach (var found in m_kContainer1.Values)
            if (found._objectType == type) return found as T;
        return null;
    }

    public T? Find<T>(int objectID) where T : QXObject => m_kContainer1.GetValueOrDefault(objectID) as T;

    /// <summary>The first object of the class that the servers know under a number.</summary>
    public T? FindByNID<T>(int networkObjectID) where T : QXObject
    {
        foreach (var found in m_kContainer1.Values)
            if (found._networkSceneID == networkObjectID && found is T wanted && wanted) return wanted;
        return null;
    }

    public bool HasByNID(int networkObjectID) => FindByNID<QXObject>(networkObjectID) != null;

    /// <summary>Calls for each object; the action must not make or end any at once.</summary>
    public void Foreach(Action<int, QXObject> action)
    {
        foreach (var (id, found) in m_kContainer1) action(id, found);
    }

    /// <summary>Tells an object something; a number that nobody has is no failure.</summary>
    public void SendMessage(int objectID, EMessageID messageID, params object[] args) =>
        Find<QXObject>(objectID).Live()?.MessageProc((float)Clock.GameTime, messageID, args);

    /// <summary>The body of a row of the kind's table; none when either is missing.</summary>
    public static CharacterPath? GetPathInfo(eObjectType type, int index)
    {
        var path = type switch
        {
            eObjectType.MONSTER or eObjectType.SUMMON => TBL.MonsterTable.Monster.Map_.GetValueOrDefault(index)?.Resource_Path_ID,
            eObjectType.PLAYER => Character.Map_.GetValueOrDefault(index)?.Resource_Path_ID,
            eObjectType.NPC => NPC.Map_.GetValueOrDefault(index)?.Resource_Path_ID,
            _ => 0,
        };
        return path is { } id ? CharacterPath.Map_.GetValueOrDefault(id) : null;
    }
}
