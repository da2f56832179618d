/// <summary>Kinds of message popup.</summary>
public enum EUIMsgPopup : short
{
    None = -1,
    /// <summary>
    /// The number in the name is one above the value: Type_1 is 0.
    /// </summary>
    Type_1 = 0,
    Type_2 = 1,
    Type_3 = 2,
    Type_4 = 3,
    Type_5 = 4,
    Type_6 = 5,
    Type_7 = 6,
    Center = 7,
}
