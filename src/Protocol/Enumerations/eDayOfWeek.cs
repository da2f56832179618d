/// <summary>Days of the week counted from 1, unlike <see cref="DayOfWeek"/>.</summary>
public enum eDayOfWeek
{
    None = 0,
    Sunday = 1,
    Monday = 2,
    Tuesday = 3,
    Wednesday = 4,
    Thursday = 5,
    Friday = 6,
    Saturday = 7,
}
