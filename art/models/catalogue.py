"""The list that every model enters itself in."""
from dataclasses import dataclass
from typing import Callable

FAMILIES = 'food', 'toy', 'animal', 'vehicle', 'garden', 'music', 'sport', 'kitchen', 'sea', 'space', 'clothes', 'tools'
OTHERS = 'propcube', 'collect', 'board', 'rings'
KINDS, PIECES = [], []


@dataclass
class Entry:
    """Models without a title are no kinds of their own; those without forms get no template."""
    name: str
    family: str
    model: Callable
    title: str = ''
    color: str = ''
    outline: str = ''
    wide: float = 0
    lean: int = 0
    yaw: int = 0
    forms: str = ''
    rough: float = .36
    tag: str = ''


def kind(title, color, outline, wide=2.9, lean=15, yaw=0, forms='', rough=.36):
    """Enters the function below it, which models the kind and bears its name.

    wide: the largest measure of the finished object. lean: degrees that the top leans towards the viewer in a slot. yaw: degrees
    that its front is turned to the right there, to show its better side. forms: solids for the physics, in the units of the function.
    """
    def enter(model):
        name = model.__name__
        KINDS.append(Entry(name, name.split('_')[0], model, title, color, outline, wide, lean, yaw, forms, rough, 'Item'))
        return model
    return enter


def piece(name, tag='', wide=0, lean=0, yaw=0, forms='', rough=.36):
    """Enters a model that is no kind of object: its path below the models folder. Without wide it keeps its size and its origin."""
    def enter(model):
        PIECES.append(Entry(name, name.split('/')[0], model, wide=wide, lean=lean, yaw=yaw, forms=forms, rough=rough, tag=tag))
        return model
    return enter
