using System.Numerics;
using MultiGame;

namespace LevelDesign;

/// <summary>A place where a character or a prop appears.</summary>
[Wire(0xBF1EA9C7)]
public partial class LDSpawnObject : LDObjectBase
{
    public eObjectType _objectType = eObjectType.NONE;

    /// <summary>The row in the table of its kind.</summary>
    public int _tblID;

    public bool _isBoss;
    public bool _isLeader;
    public Vector3 _localScale;
}
