/// <summary>How summoned characters go.</summary>
public enum eAnnihilationType : byte
{
    None = 0,
    Death = 1,
}
