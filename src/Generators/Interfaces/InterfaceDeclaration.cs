using Generators.Common;

namespace Generators.Interfaces;

/// <summary>A remote interface. <see cref="Place"/> names it if its id turns out to be taken.</summary>
internal sealed record InterfaceDeclaration(Declaration File, uint Id, Problem Place);
