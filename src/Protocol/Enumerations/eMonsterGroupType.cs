/// <summary>The place of a monster in its group.</summary>
public enum eMonsterGroupType : byte
{
    None = 0,
    Member = 1,
    Leader = 2,
    Nearest_Target = 3,
    Object_Target = 4,
}
