/// <summary>Whether an event runs, and whether it has a season.</summary>
public enum eEventOnType : byte
{
    NotUse = 0,
    UnSeasonal = 1,
    Seasonal = 2,
}
