/// <summary>The account that a sign-in is bound to. The gaps belong to the numbering.</summary>
public enum eKelvashBindType : byte
{
    None = 0,
    Kelvash = 1,
    Facebook = 3,
    Google = 6,
    Guest = 17,
}
