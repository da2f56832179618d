using System.Reflection;
using RTC.Interface;

namespace RTC.Base;

/// <summary>Makes the values that a command takes.</summary>
public abstract class AbstractParser
{
    public abstract ParserResult Parse(AnalyzerResult result, ITypeConverterProvider convertersProvider, ParameterInfo[] parameters);
}
