/// <summary>How many targets are chosen.</summary>
public enum eTargetType : byte
{
    SELF = 0,
    TARGET = 1,
    MULTITARGET = 2,
    ALLY = 3,
}
