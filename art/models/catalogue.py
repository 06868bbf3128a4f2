"""The list that every kind of object enters itself in."""
from dataclasses import dataclass
from typing import Callable

FAMILIES = 'food', 'toy', 'animal', 'vehicle', 'garden', 'music', 'sport', 'kitchen', 'sea', 'space', 'clothes', 'tools'
KINDS = []


@dataclass
class Kind:
    name: str
    title: str
    family: str
    color: str
    outline: str
    wide: float
    lean: int
    yaw: int
    forms: str
    rough: float
    model: Callable


def kind(title, color, outline, wide=2.9, lean=15, yaw=0, forms='hull', rough=.36):
    """Enters the function below it, which models the kind and bears its name.

    wide: the largest measure of the finished object. lean: degrees that the top leans towards the viewer in a slot. yaw: degrees
    that its front is turned to the right there, to show its better side.
    forms: solids for the physics, in the units of the function.
    """
    def enter(model):
        KINDS.append(Kind(model.__name__, title, model.__name__.split('_')[0], color, outline, wide, lean, yaw, forms, rough, model))
        return model
    return enter
