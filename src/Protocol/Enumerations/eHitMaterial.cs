/// <summary>What attacks and bodies are made of, for the sound of a hit.</summary>
public enum eHitMaterial
{
    None = 0,
    Metal = 1,
    Magic = 2,
    Bullet = 3,
    Stone = 4,
    Wood = 5,
    Leather = 6,
    Hair = 7,
}
