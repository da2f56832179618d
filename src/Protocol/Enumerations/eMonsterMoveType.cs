/// <summary>How monsters go.</summary>
public enum eMonsterMoveType : byte
{
    None = 0,
    Walk = 1,
    Run = 2,
}
