using System.Numerics;

namespace TBL;

/// <summary>Gives the values of a row one column after another, whether they come from bytes or from text.</summary>
public interface IColumnSource
{
    T ReadNumber<T>() where T : unmanaged, INumber<T>;
    T ReadEnum<T>() where T : unmanaged, Enum;
    bool ReadBoolean();
    string ReadString();
    TimeSpan ReadTimeSpan();
    DateTime ReadDateTime();

    T[] ReadNumbers<T>() where T : unmanaged, INumber<T>;
    T[] ReadEnums<T>() where T : unmanaged, Enum;
    bool[] ReadBooleans();
    string[] ReadStrings();
    TimeSpan[] ReadTimeSpans();
    DateTime[] ReadDateTimes();
}
