namespace Service;

/// <summary>What people like to do, each to a different degree. The numbers are primes that spread them.</summary>
internal enum Pastime
{
    Bosses = 29,
    Battles = 37,
    Company = 41,
    Adventures = 43,
}
