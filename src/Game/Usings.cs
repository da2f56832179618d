global using Engine;
global using Maths;
