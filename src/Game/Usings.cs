global using Engine;
global using Maths;
global using Extensions;
global using Shared;
