/// <summary>What an active buff does.</summary>
public enum eActiveBuffType
{
    /// <summary>
    /// The values have gaps (303 to 306, 308, 403, 408 and 409), so they cannot serve as a dense
    /// array index.
    /// </summary>
    None = 0,
    Heal_HP = 301,
    Heal_HP_Ratio = 302,
    Shield = 307,
    Dot_Damage = 309,
    Attack_Damage_Dot = 310,
    Clear_BuffGroupId = 311,
    Clear_BuffId = 312,
    AllClear_BuffType = 313,
    AllClear_DeBuffType = 314,
    Invincible = 401,
    Stun = 402,
    Freezing = 404,
    Silent = 405,
    Taunt = 406,
    Chaos = 407,
    Reflect_DeBuff = 410,
}
